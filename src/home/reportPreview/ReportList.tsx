import { Image, StyleSheet } from 'react-native';
import { CardRow, ProfileItemComponent, Text, Touchable } from '../../components/ComponentCatalogue';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import type { PreviewReports } from '../../core/reports/records';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useTexts } from '../../foundation/texts/useTexts';
import { Images } from '../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { countSentence } from './previewRules';

interface Props {
  listReports?: PreviewReports['reports'];
  countData?: PreviewReports['count'];
}

/** A card a report or sample, under a sentence that counts them. */
export default function ReportList({ listReports = [], countData = {} }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <>
      <Text style={[Fonts.text18Semi, styles.sentence]}>{t(...countSentence(countData))}</Text>
      <CardRow
        items={listReports}
        cardWidth={CARD_WIDTH + percentOfWidth(4)}
        side={percentOfWidth(5.33)}
        renderItem={(report) => <ProfileItemComponent item={report} />}
        footer={
          <Touchable
            style={styles.more}
            onPress={() => NavigationHelper.navigate('TabProfiles')}
            eventName={AnalyticTracking.home.CLICK_PROFILE_SCREEN}
          >
            <Image source={Images.BT_ARROW_RIGHT} />
            <Text style={[Fonts.text14Semi, Fonts.textBlue, styles.moreText]}>{t('see_more')}</Text>
          </Touchable>
        }
        style={styles.list}
      />
    </>
  );
}

const CARD_WIDTH = percentOfWidth(69.3);

const styles = StyleSheet.create({
  sentence: { paddingHorizontal: percentOfWidth(5.33), marginTop: scale(10) },
  // With room for the shadows
  list: { paddingVertical: scale(16) },
  more: { width: percentOfWidth(29), height: CARD_WIDTH * 1.25, alignItems: 'center', justifyContent: 'center' },
  moreText: { marginTop: scale(8) },
});
