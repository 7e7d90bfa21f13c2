import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Dialog from '../../../components/dialog/Dialog';
import Text from '../../../components/elements/Text';
import SectionTitle from '../../../components/titles/SectionTitle';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

interface Props {
  isOpen: boolean;
  onClose: () => void;
  title: string;
  /** Below the title. */
  place?: string;
  /** Of the two rows of the table. */
  colours: readonly [head: string, value: string];
  columns: readonly { title: ReactNode; value: string | undefined }[];
  texts: readonly { title: string; text: string | undefined }[];
  children?: ReactNode;
}

/** What is known of one gene. */
export default function GeneDialog({ isOpen, onClose, title, place, colours, columns, texts, children }: Props) {
  const { Fonts } = useTheme();
  const cells = (row: 'title' | 'value') =>
    columns.map((column, index) => (
      <View key={index} style={styles.cell}>
        <Text style={row === 'title' ? Fonts.text14Semi : Fonts.text14}>{column[row]}</Text>
      </View>
    ));
  return (
    <Dialog title={title} titleStyle={Fonts.text24Bold} isForm isOpen={isOpen} onClose={onClose} testID="gene">
      {Boolean(place) && <Text style={[Fonts.text14, Fonts.textDavyGrey, styles.place]}>{place}</Text>}
      <View style={styles.table}>
        <View style={[styles.row, { backgroundColor: colours[0] }]}>{cells('title')}</View>
        <View style={[styles.row, { backgroundColor: colours[1] }]}>{cells('value')}</View>
        {children}
      </View>
      {texts.map(
        (part) =>
          Boolean(part.text) && (
            <View key={part.title}>
              <SectionTitle title={part.title} place="card" style={styles.heading} />
              <Text style={[Fonts.text16, Fonts.textDavyGrey, styles.text]}>{part.text}</Text>
            </View>
          ),
      )}
    </Dialog>
  );
}

const styles = StyleSheet.create({
  place: { marginTop: -scale(8), marginBottom: scale(12) },
  table: { borderRadius: 8, overflow: 'hidden' },
  row: { flexDirection: 'row', minHeight: scale(40), alignItems: 'center' },
  cell: { flex: 1, padding: scale(8) },
  heading: { marginTop: scale(20), marginBottom: scale(4) },
  text: { lineHeight: scale(24) },
});
