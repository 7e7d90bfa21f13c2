import { StyleSheet, View } from 'react-native';
import HtmlParagraph from '../../components/richText/HtmlParagraph';
import type { Interpretation } from '../../core/navigation/params/home';
import { Colors } from '../../foundation/theme/Colors';
import { phone } from '../../foundation/theme/phone';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

/** What the results of a report mean, and what is advised. */
export default function InterpretationText({ results }: { results: readonly Interpretation[] }) {
  const { Layout } = useTheme();
  return results.map(({ result, detail, recommendation }, index) => (
    <View key={index} style={index > 0 && styles.further}>
      {Boolean(result) && <HtmlParagraph htmlContent={`<p><b>${result}</b></p>`} />}
      <HtmlParagraph htmlContent={detail && `<p>${detail}</p>`} containerStyle={styles.detail} />
      {recommendation?.map((advice, place) => (
        <View key={place} style={[Layout.row, styles.advice]}>
          <View style={styles.dot} />
          <HtmlParagraph htmlContent={advice} containerStyle={Layout.fill} />
        </View>
      ))}
    </View>
  ));
}

const DOT = scale(8);

const styles = StyleSheet.create({
  further: { marginTop: scale(24) },
  detail: { marginTop: scale(8) },
  advice: { marginTop: scale(8) },
  dot: {
    width: DOT,
    height: DOT,
    marginTop: scale(phone.os === 'android' ? 10 : 6),
    marginRight: scale(8),
    borderRadius: DOT / 2,
    backgroundColor: Colors.textBlack,
  },
});
