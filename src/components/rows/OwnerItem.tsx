/*
 * Draws one choice as a raised card with a name and an arrow, and hands the whole record to the
 * caller when it is pressed. No event name is given to the touchable, so a press logs nothing.
 */
import { memo } from 'react';
import { Image, StyleSheet } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import Text from '../elements/Text';
import Touchable from '../elements/Touchable';

/**
 * The name may be missing: the card then has no label but can still be pressed.
 */
interface Props<Owner extends { name?: string }> {
  item: Owner;
  onClickItem: (item: Owner) => void;
}

/**
 * Takes the caller's record type through to onClickItem; the cast at the export keeps that type
 * visible behind memo.
 */
function OwnerItem<Owner extends { name?: string }>({ item, onClickItem }: Props<Owner>) {
  const { Common, Fonts, Layout } = useTheme();
  return (
    <Touchable style={[Common.shadowAround, styles.row]} onPress={() => onClickItem(item)}>
      <Text style={[Fonts.text18, Layout.fill]}>{item.name}</Text>
      <Image source={Images.IC_ARROW} />
    </Touchable>
  );
}

/** How a new tested person is related to the user. */
export default memo(OwnerItem) as typeof OwnerItem;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(10),
    marginVertical: scale(8),
    padding: scale(18),
    backgroundColor: Colors.white,
  },
});
