import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import { Language } from '../../../foundation/texts/i18n';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import { ageText, type DefinitionContent, inLanguage, type Table, type TableRow } from './definitionContent';

function Cells({ row, isWide }: { row: TableRow; isWide: boolean }) {
  const { language } = useTexts();
  const { Fonts } = useTheme();
  const content = inLanguage(row, 'CONTENT', language);

  if (typeof content === 'object') {
    return [content.tb1, content.tb2, content.tb3].map((cell, column) => (
      <Text key={column} style={[Fonts.text14, styles.column]}>
        {cell}
      </Text>
    ));
  }
  return (
    <>
      <Text style={[Fonts.text14Semi, isWide ? styles.column : styles.wide]}>{inLanguage(row, 'TITLE', language)}</Text>
      <Text style={[Fonts.text14, styles.column]}>{content}</Text>
    </>
  );
}

/** A table under a text: names with amounts, or three columns. */
export function TextTable({ table }: { table: Table }) {
  const { language } = useTexts();
  const { Fonts } = useTheme();
  const note = inLanguage(table.subTab, 'CONTENT', language);
  return (
    <View style={styles.table}>
      <Text style={[Fonts.text14Semi, styles.head]}>{inLanguage(table, 'TITLE', language)}</Text>
      {table.LIST_CONTENT?.map((row, index) => (
        <View key={index} style={styles.row}>
          <Cells row={row} isWide={table.numberRow === 3} />
        </View>
      ))}
      {Boolean(note) && <Text style={[Fonts.text12, Fonts.textDardGray, styles.note]}>{note}</Text>}
    </View>
  );
}

/** How much of a nutrient people need, by age and sex. */
export function IntakeTable({ table }: { table: NonNullable<DefinitionContent['TABLE_VITAMIN']> }) {
  const { t, language } = useTexts();
  const { Fonts } = useTheme();
  const heads = [language === Language.VN ? 'Tuổi' : 'Age', t('test_report.male'), t('test_report.female')];
  const rows = (table.DATA ?? []).map(({ AGE, MALE, FEMALE }) => [ageText(AGE, language), MALE, FEMALE]);
  return (
    <View style={styles.table}>
      <HtmlParagraph htmlContent={inLanguage(table, 'TITLE', language)} newFont />
      {[heads, ...rows].map((cells, index) => (
        <View key={index} style={[styles.row, index === 0 && styles.head]}>
          {cells.map((cell, column) => (
            <Text
              key={column}
              style={[
                index === 0 ? Fonts.text14Semi : Fonts.text14,
                column === 0 ? styles.age : [styles.column, Fonts.textCenter],
              ]}
            >
              {cell}
            </Text>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  table: { marginTop: scale(12) },
  head: { padding: scale(10), paddingTop: scale(10), backgroundColor: Colors.whiteSmoke },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: scale(10),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.disable,
  },
  wide: { flex: 3, paddingRight: scale(8) },
  column: { flex: 1 },
  age: { flex: 0.7 },
  note: { marginTop: scale(6) },
});
