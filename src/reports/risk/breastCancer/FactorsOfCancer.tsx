/*
 * Sets out the factors other than genes that raise the risk: a title, a picture, an introduction
 * and one `Advice` block for each factor of the template. A link at the end asks the owner to show
 * the references. The component keeps no state for that dialog.
 */
import { Image, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import SectionTitle from '../../../components/titles/SectionTitle';
import type { OverviewTemplate } from '../../../core/reports/records';
import { useTemplate } from '../../../core/reports/useTemplate';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import Advice from './Advice';

interface Props {
  overViewContent: OverviewTemplate;
  /**
   * Called when the link is pressed; opening the dialog is left to whoever passes it.
   */
  showRefModal: () => void;
}

/** What raises the risk of a cancer beside genes, and where all figures come from. */
export default function FactorsOfCancer({ overViewContent, showRefModal }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  // `text` reads the section's own words when called with a name alone, and those of a single
  // factor when that factor is passed too.
  const { text, list } = useTemplate(overViewContent);
  // The factors hand no `image` to `Advice`, so the picture above them is the one that serves the
  // whole section.
  return (
    <View>
      <SectionTitle place="report" title={text('FACTORS_INCREASE_TITLE_')} />
      <Image source={Images.Mammo_Illustration_M} style={styles.picture} resizeMode="contain" alt="" />
      <HtmlParagraph htmlContent={text('FACTORS_INCREASE_CONTENT_')} containerStyle={styles.text} />
      {list('LIST_FACTOR_INCREASE').map((factor, index) => (
        <Advice key={index} title={text('TITLE_', factor)} content={text('CONTENT_', factor)} />
      ))}
      <Touchable
        style={styles.link}
        onPress={showRefModal}
        eventName={AnalyticTracking.CLICK_SHOW_REFERENT}
        testID="show-references"
      >
        <Text style={[Fonts.text16Semi, { color: Colors.cyanBlue }]}>{t('test_report.showReferences')}</Text>
      </Touchable>
    </View>
  );
}

/**
 * `alignSelf` keeps the link as wide as its words instead of the full row, so a press beside it
 * does nothing. The minimum height of 44 leaves enough room for a finger around a single line of
 * text.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', height: undefined, aspectRatio: 338 / 220 },
  text: { marginTop: scale(12), marginBottom: scale(20) },
  link: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: scale(44) },
});
