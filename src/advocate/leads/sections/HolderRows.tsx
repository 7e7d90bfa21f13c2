/*
 * Draws four rows of label and value from the lead's management_info: advocate, department, branch
 * and area. The advocate's row is written out, since it alone has room for a link beside the name
 * and for more below it; the others share one helper. Without `link` and `children` the rows are
 * for reading only.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import type { Lead } from '../../../core/advocate/records';
import { MISSING_TEXT } from '../../../foundation/formats/missing';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

interface Props {
  lead: Lead;
  /** Beside the advocate's name. */
  link?: ReactNode;
  /** Below it. */
  children?: ReactNode;
}

/** Who holds a lead, and where that person works. */
export default function HolderRows({ lead, link, children }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  // A lead without management_info gives four undefined values, so the rows still stand there,
  // each with MISSING_TEXT.
  const { advocate, department, branch, area } = lead.management_info ?? {};
  // `||` lets an empty text count as missing too. `isLast` leaves out the line below, which only
  // the area asks for.
  const row = (label: string, value: string | undefined, isLast = false) => (
    <View style={[styles.row, !isLast && styles.line]}>
      <Text style={[Fonts.text14, styles.label]}>{label}</Text>
      <Text style={[Fonts.text14, Fonts.textDimGray, styles.value]}>{value || MISSING_TEXT}</Text>
    </View>
  );
  return (
    <View style={styles.rows}>
      <View style={[styles.row, styles.line]}>
        <Text style={[Fonts.text14, styles.label]}>{t('affiliate.advocate')}</Text>
        <View style={styles.value}>
          <View style={styles.holder}>
            <Text nOfLines={2} style={[Fonts.text14, Fonts.textDimGray, styles.name]}>
              {advocate || MISSING_TEXT}
            </Text>
            {link}
          </View>
          {children}
        </View>
      </View>
      {row(t('affiliate.department'), department)}
      {row(t('affiliate.branch'), branch)}
      {row(t('affiliate.area'), area, true)}
    </View>
  );
}

/**
 * The limit on the name keeps room for the link: on a full-width page 90% lie between the
 * paddings, the label takes a third of that, about 30%, and of the 60% left the name gets 40 at
 * most.
 */
const styles = StyleSheet.create({
  rows: { paddingHorizontal: percentOfWidth(5), paddingBottom: scale(16) },
  row: { flexDirection: 'row', paddingVertical: scale(11) },
  line: { borderBottomWidth: 1, borderBottomColor: Colors.whisperGrey },
  label: { width: '33%', paddingRight: scale(8) },
  value: { flex: 1 },
  holder: { flexDirection: 'row', justifyContent: 'space-between' },
  name: { maxWidth: percentOfWidth(40) },
});
