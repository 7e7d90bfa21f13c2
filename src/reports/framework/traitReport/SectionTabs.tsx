import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import { ReportSectionKey } from '../../../foundation/constants/reports';
import type { TextKey } from '../../../foundation/texts/keys';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Dimens } from '../../../foundation/theme/Dimens';
import { Images } from '../../../foundation/theme/Images';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

const { HIGHLIGHT_REPORT_DEATIL, DISCOVERIES_REPORT_DEATIL, TRAITS_REPORT_DETAIL } = ReportSectionKey;

interface Tab {
  section: string;
  label: TextKey;
  icons: () => readonly [plain: ImageSourcePropType, active: ImageSourcePropType];
}

const tabs: readonly Tab[] = [
  {
    section: HIGHLIGHT_REPORT_DEATIL,
    label: 'genetic_report.highlights',
    icons: () => [Images.ic_highlight_tab, Images.ic_highlights_active_tab],
  },
  {
    section: DISCOVERIES_REPORT_DEATIL,
    label: 'genetic_profiles.discoveries',
    icons: () => [Images.ic_discoveries_tab, Images.ic_discoveries_active_tab],
  },
  {
    section: TRAITS_REPORT_DETAIL,
    label: 'genetic_report.traits',
    icons: () => [Images.ic_traits_tab, Images.ic_traits_active_tab],
  },
];

interface Props {
  /** The section in view. */
  focus: string | undefined;
  onChoose: (section: string) => void;
}

/** Leads to the parts of a long report, and tells which one is in view. */
export default function SectionTabs({ focus, onChoose }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <View style={styles.bar} role="tablist">
      {tabs.map(({ section, label, icons }) => {
        const isActive = section === focus;
        const [plain, active] = icons();
        return (
          <Touchable
            key={section}
            style={styles.tab}
            onPress={() => onChoose(section)}
            accessibilityRole="tab"
            aria-selected={isActive}
          >
            <Image source={isActive ? active : plain} style={styles.icon} resizeMode="contain" />
            <Text
              style={[
                isActive ? Fonts.text10Bold : Fonts.text10,
                { color: isActive ? Colors.lightBlue : Colors.darkGray },
              ]}
            >
              {t(label)}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: scale(56) + Dimens.tabBarPaddingBottom,
    paddingBottom: Dimens.tabBarPaddingBottom,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.lightGray,
    backgroundColor: Colors.white,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 4 },
  icon: { width: scale(24), height: scale(24) },
});
