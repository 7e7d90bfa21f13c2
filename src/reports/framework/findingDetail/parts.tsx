import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import HtmlParagraph from '../../../components/richText/HtmlParagraph';
import SectionTitle from '../../../components/titles/SectionTitle';
import type { GeneItem } from '../../../core/reports/records';
import { MISSING_TEXT } from '../../../foundation/formats/missing';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { readable } from '../../../foundation/theme/readable';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

interface PartProps {
  title: string;
  /** With markup. */
  text?: string;
  /** Beside the title. */
  sign?: ReactNode;
  children?: ReactNode;
}

/** A heading with what belongs to it; nothing without anything to tell. An element counts, also one that draws nothing. */
export function Part({ title, text = '', sign, children }: PartProps) {
  if (!text && !Children.toArray(children).length) return null;
  return (
    <View>
      {title !== '' && (
        <SectionTitle title={title} place="report">
          {sign}
        </SectionTitle>
      )}
      {text !== '' && <HtmlParagraph htmlContent={text} />}
      {children}
    </View>
  );
}

interface ParagraphText {
  title?: string;
  text?: string;
}

/** Paragraphs with headings of their own; those that say nothing, perhaps in this language alone, are none. */
export const paragraphs = (texts: readonly ParagraphText[]) =>
  texts
    .filter(({ title, text }) => title || text)
    .map(({ title = '', text = '' }, index) => <Paragraph key={index} title={title} text={text} />);

function Paragraph({ title, text }: Required<ParagraphText>) {
  const { Fonts } = useTheme();
  return (
    <View style={styles.paragraph}>
      {title !== '' && <HtmlParagraph htmlContent={title} FontStyle={Fonts.text16Semi} />}
      {text !== '' && <HtmlParagraph htmlContent={text} />}
    </View>
  );
}

/** The genes that were read, in a frame. */
export function GeneNames({ names }: { names: string }) {
  const { Fonts } = useTheme();
  return (
    <View style={styles.names}>
      <Text style={[Fonts.text14, Fonts.textItalic, Fonts.textDavyGrey]}>{names}</Text>
    </View>
  );
}

interface GeneRowsProps {
  genes: readonly GeneItem[];
  headColour: string;
  /** Behind a row that names none itself. */
  rowColour?: (index: number) => string;
  /** What is said of a gene. */
  wordsOf: (gene: GeneItem) => string;
  colourOf?: (gene: GeneItem) => string;
}

/** Genes and their results, side by side. */
export function GeneRows({ genes, headColour, rowColour, wordsOf, colourOf }: GeneRowsProps) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  if (!genes.length) return null;
  return (
    <View style={styles.table}>
      <View style={[styles.row, { backgroundColor: headColour }]}>
        <Text style={[Fonts.text14Semi, styles.gene]}>{t('test_report.gene')}</Text>
        <Text style={[Fonts.text14Semi, styles.result]}>{t('test_report.result')}</Text>
      </View>
      {genes.map((item, index) => {
        const ground = rowColour?.(index) ?? item.gene?.color ?? '#ffe2de';
        return (
          <View key={index} style={[styles.row, { backgroundColor: ground }]}>
            <Text style={[Fonts.text14Semi, styles.gene]}>{item.gene?.code || MISSING_TEXT}</Text>
            <Text style={[Fonts.text14, styles.result, colourOf && { color: readable(colourOf(item), ground) }]}>
              {wordsOf(item) || MISSING_TEXT}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  paragraph: { marginTop: scale(20) },
  names: { marginTop: scale(12), padding: scale(12), borderWidth: 1, borderRadius: 5, borderColor: Colors.lightGray },
  table: { marginVertical: scale(16), borderRadius: 8, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: scale(40), paddingHorizontal: scale(12) },
  gene: { width: '33%' },
  result: { flex: 1, marginVertical: scale(8) },
});
