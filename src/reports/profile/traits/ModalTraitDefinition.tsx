/*
 * Puts the definition of a trait into a card layer above the page, with its content in a scroll
 * view.
 */
import { ScrollView, StyleSheet } from 'react-native';
import CardLayer from '../../../components/layers/CardLayer';
import { percentOfHeight } from '../../../foundation/theme/sizes';
import DefinitionPhenotypeContent from '../definition/DefinitionPhenotypeContent';
import type { DefinitionContent } from '../definition/definitionContent';

interface Props {
  showModal: boolean;
  /**
   * The card holds no open state of its own: whoever renders it must set showModal to false when
   * this is called, or the card stays open.
   */
  closeModalDefinition: () => void;
  /** Absent while it loads. */
  definition?: DefinitionContent;
  /** There when it couldn't be had. */
  define?: () => void;
  categoryName: string;
}

/** Explains a trait on a report. */
export default function ModalTraitDefinition(props: Props) {
  const { showModal, closeModalDefinition, definition, define, categoryName } = props;
  return (
    <CardLayer isOpen={showModal} onClose={closeModalDefinition} style={styles.card} testID="definition">
      <ScrollView contentContainerStyle={styles.content}>
        <DefinitionPhenotypeContent categoryName={categoryName} definition={definition} define={define} fromReport />
      </ScrollView>
    </CardLayer>
  );
}

/**
 * The card takes at most 70 percent of the height; a longer definition scrolls inside it.
 */
const styles = StyleSheet.create({
  card: { maxHeight: percentOfHeight(70) },
  content: { padding: 20 },
});
