import { Image, StyleSheet, View } from 'react-native';
import Touchable from '../../../components/elements/Touchable';
import type { VariantLine } from '../../../core/reports/findings';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import VariantSentence from './VariantSentence';

interface Props {
  line: VariantLine;
  /** Shows the variants. Left out where there are none to show. */
  onPress?: () => void;
  hasLine?: boolean;
  testID?: string;
}

/** A row that tells how many variants of a kind were found, and leads to them. */
export default function VariantCount({ line, onPress, hasLine, testID }: Props) {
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
        <VariantSentence line={line} />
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
  // The picture has no rim: it stands in the column of the usual chevron, as large as that
  arrow: { width: scale(12), height: scale(9) },
});
