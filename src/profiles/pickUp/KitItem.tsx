/*
 * Shows a kit as a row with name, ID and tick box, and reports a tap with the whole kit. The row
 * doesn't toggle itself: it is ticked when its id is in the list it gets.
 */
import { StyleSheet, View } from 'react-native';
import TickBox from '../../components/choices/TickBox';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import type { KitToCollect } from '../../core/profiles/records';
import { Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';

interface Props {
  item: KitToCollect;
  listKitSelect: readonly KitToCollect[];
  onSelect: (item: KitToCollect) => void;
}

/** A kit that can be picked up. */
export default function KitItem({ item, listKitSelect, onSelect }: Props) {
  const { Fonts } = useTheme();
  // Compared by id, not by object, so a kit from a fresh load still counts as chosen.
  const isChosen = listKitSelect.some(({ id }) => id === item.id);
  // The row as a whole is the checkbox for screen readers, so its state is told here and not just
  // by the tick.
  return (
    <Touchable
      style={[styles.row, isChosen && styles.chosen]}
      onPress={() => onSelect(item)}
      role="checkbox"
      aria-checked={isChosen}
    >
      <View style={styles.words}>
        <Text nOfLines={1} style={Fonts.text16Semi}>
          {item.customer_data?.name}
        </Text>
        <Text style={[Fonts.text14, Fonts.textDimGray]}>{item.tessaron_id && `ID: ${item.tessaron_id}`}</Text>
      </View>
      <TickBox isTicked={isChosen} />
    </Touchable>
  );
}

/**
 * The border is there in both states and changes its colour alone, so ticking doesn't shift the
 * row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: scale(68),
    marginBottom: scale(12),
    paddingHorizontal: scale(16),
    borderWidth: 1,
    borderColor: Colors.lightGray,
    borderRadius: scale(8),
  },
  chosen: { borderColor: Colors.lightBlue },
  words: { flex: 1, marginRight: scale(12) },
});
