import { Animated, ScrollView, StyleSheet } from 'react-native';
import Backdrop from '../../../components/layers/Backdrop';
import DialogBox from '../../../components/layers/DialogBox';
import Floating from '../../../components/layers/Floating';
import { Level } from '../../../components/layers/floating';
import { useFade } from '../../../components/motion';
import { Colors } from '../../../foundation/theme/Colors';
import { percentOfHeight, percentOfWidth, scale } from '../../../foundation/theme/sizes';
import DefinitionPhenotypeContent from '../definition/DefinitionPhenotypeContent';
import type { DefinitionContent } from '../definition/definitionContent';

interface Props {
  showModal: boolean;
  closeModalDefinition: () => void;
  /** Absent while it loads. */
  definition?: DefinitionContent;
  categoryName: string;
}

/** Explains a trait on a report. */
export default function ModalTraitDefinition({ showModal, closeModalDefinition, definition, categoryName }: Props) {
  const { opacity, isPresent } = useFade(showModal);
  if (!isPresent) return null;
  return (
    <Floating level={Level.dialog} isLeaving={!showModal} onBack={closeModalDefinition}>
      <Animated.View style={[styles.window, { opacity }]} pointerEvents={showModal ? 'auto' : 'none'}>
        <Backdrop onPress={closeModalDefinition} testID="definition-backdrop" />
        <DialogBox style={styles.card} testID="definition">
          <ScrollView contentContainerStyle={styles.content}>
            <DefinitionPhenotypeContent categoryName={categoryName} definition={definition} fromReport />
          </ScrollView>
        </DialogBox>
      </Animated.View>
    </Floating>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.lightFade },
  card: {
    width: percentOfWidth(92),
    maxHeight: percentOfHeight(70),
    borderRadius: scale(10),
    overflow: 'hidden',
    backgroundColor: Colors.white,
  },
  content: { padding: 20 },
});
