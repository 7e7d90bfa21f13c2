import type { ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import { daysLeftText, phoneText } from '../../../core/advocate/leads';
import type { Lead } from '../../../core/advocate/records';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { readNumber } from '../../../foundation/formats/missing';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

interface Props {
  lead: Lead;
  onPress: (lead: Lead) => void;
  /** Where it isn't the lead's own. */
  name?: string;
  /** Below the name; a number is written in groups, a missing one as a dash. */
  phone?: string;
  /** In place of the number. */
  text?: string;
  /** The days until the lead leaves its advocate. */
  showsDays?: boolean;
  daysColor?: string;
  /** At the right, below the days. */
  state?: ReactNode;
  /** A tick box before the name. */
  mark?: ReactNode;
  /** What screen readers hear with it. */
  isTicked?: boolean;
  eventName?: string;
  /** No line follows it. */
  isLast?: boolean;
  /** Below the row's own lines. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A lead in a list. */
export default function LeadRow(props: Props) {
  const { lead, onPress, name = lead.contact_name, phone, text, showsDays, daysColor, state, mark, isTicked } = props;
  const { eventName = AnalyticTracking.advocate.CLICK_VIEW_LEAD_DETAIL, children, style, isLast } = props;
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const second = text ?? (phone === undefined ? undefined : phoneText(phone));
  const days = readNumber(lead.remaining_days);
  const press = {
    onPress: () => onPress(lead),
    eventName,
    eventParams: { id: lead.id, name: lead.contact_name },
  };
  const head = (
    <>
      <Text nOfLines={1} style={[Fonts.text16Semi, styles.name]}>
        {name || t('name_is_not_available')}
      </Text>
      {showsDays && days !== undefined && (
        <Text style={[Fonts.text16Semi, { color: daysColor ?? Colors.textBlack }]}>{daysLeftText(days, t)}</Text>
      )}
    </>
  );
  return (
    <Touchable
      style={[styles.row, style]}
      {...press}
      // No button holds another one: beside others the name is the button
      {...(children ? { accessible: false, focusable: false } : {})}
      {...(mark && { accessibilityRole: 'checkbox', 'aria-checked': isTicked })}
      testID="lead-row"
    >
      <View style={[styles.inner, !isLast && styles.line]}>
        {mark}
        <View style={styles.words}>
          {children ? (
            <Touchable style={styles.texts} {...press}>
              {head}
            </Touchable>
          ) : (
            <View style={styles.texts}>{head}</View>
          )}
          {(second !== undefined || state) && (
            <View style={styles.texts}>
              <Text nOfLines={1} style={[Fonts.text14, Fonts.textDimGray, styles.name]}>
                {second}
              </Text>
              {state}
            </View>
          )}
          {children}
        </View>
        <Image source={Images.IC_RIGHT_CHEVRON} style={styles.chevron} resizeMode="contain" alt="" />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: percentOfWidth(5) },
  inner: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: scale(68),
    paddingVertical: scale(10),
  },
  line: { borderBottomWidth: 1, borderBottomColor: Colors.whisperGrey },
  words: { flex: 1 },
  texts: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
  name: { flex: 1 },
  chevron: { width: scale(12), height: scale(12), marginLeft: scale(12) },
});
