/*
 * Shows the advice on schooling from a profile's template as a card with a picture at its foot.
 * The advice is an object nested in the template, and the texts are read from that object. Without
 * it nothing is drawn.
 */
import { Image, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import SectionTitle from '../../../components/titles/SectionTitle';
import type { OverviewTemplate, TestReport } from '../../../core/reports/records';
import { fitPronouns } from '../../../core/reports/templates';
import { useTemplate } from '../../../core/reports/useTemplate';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

interface Props {
  dataReport: TestReport;
  overViewContent: OverviewTemplate;
}

/** The kind of school or course that suits a person. */
export default function StyleSchoolingSeekOutComponent({ dataReport, overViewContent }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  // From here on text looks in this nested object, so the TITLE_ and CONTENT_ below are those of
  // the schooling and not of the whole template. The cast checks nothing while running.
  const style = overViewContent.STYLE_SCHOOLING as object | undefined;
  // Called with undefined as well, because the hook must run in every render and so has to stand
  // before the return for a missing style.
  const { text } = useTemplate(style);
  if (!style) return null;
  return (
    <View>
      <SectionTitle place="report" title={t('report_profile.style_schooling_seek_out')} />
      <View style={styles.card}>
        <Text style={[Fonts.text22Bold, Fonts.textCenter, { color: Colors.janitor }]}>{text('TITLE_')}</Text>
        <HtmlParagraph
          htmlContent={fitPronouns(text('CONTENT_'), dataReport.customer?.gender)}
          FontStyle={Fonts.textCenter}
          containerStyle={styles.text}
        />
      </View>
      <Image source={Images.schooling_seek_out} style={styles.picture} alt="" />
    </View>
  );
}

/**
 * The sizes hang together. Of the 200 below the text, the picture takes 180, which leaves a gap of
 * 20; of its own 265 in height, 85 stand below the card. Whoever changes one of the three has to
 * work out the others again.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    paddingTop: scale(24),
    paddingHorizontal: scale(20),
    paddingBottom: scale(200),
    borderRadius: scale(10),
    backgroundColor: Colors.zumthor,
  },
  text: { marginTop: scale(8) },
  // Stands in the card's lower margin, and a little beyond it
  picture: { alignSelf: 'center', width: scale(250), height: scale(265), marginTop: -scale(180) },
});
