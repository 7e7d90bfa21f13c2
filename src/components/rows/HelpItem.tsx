/*
 * Draws one question as a pressable row: its number, its text with the searched words in bold, and
 * an arrow at the end. A press hands the whole record to the callback, and the row passes an
 * analytics event name to its touchable. It keeps no state of its own.
 */
import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { GlobalStyles } from '../../foundation/theme/GlobalStyles';
import { Images } from '../../foundation/theme/Images';
import { percentOfWidth } from '../../foundation/theme/sizes';
import Text from '../elements/Text';
import Touchable from '../elements/Touchable';
import HighlightText from '../inputs/HighlightText';

interface Props<Question extends { question?: string }> {
  item: Question;
  /**
   * Counts from 0, while the row shows it from 1: index 0 is printed as "1. ".
   */
  index: number;
  /** What was typed into the search: those words stand out. */
  textSearch?: string;
  onClickItem: (item: Question) => void;
}

/**
 * Generic, so that the callback receives the caller's own record type and not just an object with
 * a question. memo would lose the type parameter, hence the cast at the export.
 */
function HelpItem<Question extends { question?: string }>(props: Props<Question>) {
  // The empty default keeps searchWords a list of one string, even while nothing is searched.
  const { item, index, textSearch = '', onClickItem } = props;
  return (
    <Touchable
      style={styles.row}
      onPress={() => onClickItem(item)}
      eventName={AnalyticTracking.account.CLICK_FAQ_DETAIL}
    >
      <View style={styles.text}>
        <Text style={styles.line}>{`${index + 1}. `}</Text>
        <HighlightText
          style={[styles.line, styles.question]}
          searchWords={[textSearch]}
          textToHighlight={item.question ?? ''}
          highlightStyle={GlobalStyles.boldFont}
        />
      </View>
      <View style={styles.end}>
        <Image source={Images.IC_ARROW} style={styles.arrow} />
      </View>
    </Touchable>
  );
}

/** A question of the help pages. */
export default memo(HelpItem) as typeof HelpItem;

/**
 * The text and the arrow share the row 10 to 1. The number and the question use the same line
 * height, so their first lines stay level.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    width: '90%',
    marginLeft: percentOfWidth(5),
    paddingVertical: 10,
  },
  text: { flex: 10, flexDirection: 'row', paddingHorizontal: 5 },
  line: { lineHeight: 22 },
  question: { flex: 1 },
  end: { flex: 1, alignItems: 'flex-end', justifyContent: 'center' },
  arrow: { width: 6.8, height: 10 },
});
