import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import SectionTitle from '../../../components/titles/SectionTitle';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import type { TestReport } from '../../../core/reports/records';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { arrayFormat } from '../../../foundation/formats/lists';
import { plainText } from '../../../foundation/html/parseHtml';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

/** The beginning of what the results mean, with the way to all of it. */
export default function Interpretation({ report }: { report: TestReport }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const content = arrayFormat(report.rsc_result_interpretation);
  const [first] = content;
  if (!first) return null;
  return (
    <View>
      <SectionTitle place="report" title={t('test_report.interpretation')} />
      <Text nOfLines={7} style={[Fonts.text16, Fonts.textDavyGrey, styles.text]}>
        {first.result && <Text style={[Fonts.text16Semi, styles.text]}>{`${plainText(first.result)}\n\n`}</Text>}
        {plainText(first.detail)}
      </Text>
      <Touchable
        style={styles.link}
        onPress={() =>
          NavigationHelper.navigate('WVScreen', {
            isStatic: true,
            interpretation: true,
            content: { title: '', content },
          })
        }
        eventName={AnalyticTracking.report.SEE_FULL_INTERPRETATION}
        testID="full-interpretation"
      >
        <Text style={[Fonts.text16Semi, { color: Colors.janitor }]}>{t('test_report.see_full_interpretation')}</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  text: { lineHeight: scale(24) },
  link: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: scale(44) },
});
