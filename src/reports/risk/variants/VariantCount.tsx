import { Image, StyleSheet, View } from 'react-native';
import Touchable from '../../../components/elements/Touchable';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import type { VariantLine } from '../../../core/reports/variantLine';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { readable } from '../../../foundation/theme/readable';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';

interface Props {
  line: VariantLine;
  /** Shows the variants. Left out where there are none to show. */
  onPress?: () => void;
  hasLine?: boolean;
  testID?: string;
}

/** How many variants of a kind were found; the figure stands out. */
export default function VariantCount({ line, onPress, hasLine, testID }: Props) {
  const { t } = useTexts();
  const value = `<span class="text20Semi" style="color:${readable(line.colour)}">${line.shown}</span>`;
  return (
    <Touchable
      style={[styles.row, hasLine && styles.line]}
      accessible={Boolean(onPress)}
      focusable={Boolean(onPress)}
      // Which rows people would like to open is counted, too
      onPress={onPress ?? ignore}
      eventName={AnalyticTracking.report.CLICK_INFO_ITEM_DETAIL}
      testID={testID}
    >
      <View style={styles.text}>
        <HtmlParagraph htmlContent={t(line.key, { value })} />
      </View>
      {onPress && <Image source={Images.IC_ARROW} style={styles.arrow} resizeMode="contain" />}
    </Touchable>
  );
}

const ignore = () => undefined;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: scale(52) },
  line: { borderTopWidth: 1, borderTopColor: Colors.whisperGrey },
  text: { width: percentOfWidth(67), paddingVertical: scale(8) },
  arrow: { width: scale(12), height: scale(12) },
});
