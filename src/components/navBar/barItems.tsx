/*
 * Draws what stands at the left and right of a bar from plain records. Both kinds of item share a
 * name type, so that neither can be without a title and a label at once, and both tint their icon
 * in the bar's colour. A right item is either a button or, with `hasTootip`, the opener of a menu.
 */
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Colors } from '../../foundation/theme/Colors';
import { Fonts } from '../../foundation/theme/Fonts';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import Text from '../elements/Text';
import Touchable from '../elements/Touchable';
import PopoverTooltip from '../popover/PopoverTooltip';
import type { PopoverItem } from '../popover/PopoverTooltipProps';
import { itemBox } from './itemBox';

/** Screen readers call an item by its title, or by its label when it shows none. */
type ItemName = { title: string; label?: string } | { title?: undefined; label: string };

export type LeftItemRecord = ItemName & {
  key: number | string;
  icon?: ImageSourcePropType;
  onPress?: () => void;
};

export type RightItemRecord = LeftItemRecord & {
  titleStyle?: StyleProp<TextStyle>;
  component?: ReactNode;
  /**
   * Absent means true. With false the item is still drawn, but a press doesn't reach `onPress`.
   */
  enableTouch?: boolean;
  /** Opens a menu of `itemsTooltip` instead of calling `onPress`. */
  hasTootip?: boolean;
  /**
   * Without it the menu gets an empty list.
   */
  itemsTooltip?: readonly PopoverItem[];
};

/**
 * The label wins where both are given: title "Save" with label "Save profile" gives "Save
 * profile", and "Save" alone gives "Save".
 */
const nameOf = ({ title, label }: ItemName): string => (title === undefined ? label : (label ?? title));

interface Props<Item> {
  item: Item;
  color?: string;
  testID?: string;
}

const ItemIcon = ({ icon, color }: { icon: ImageSourcePropType; color: string }) => (
  // As that of the arrow
  <Image key={color} source={icon} resizeMode="contain" tintColor={color} style={styles.icon} />
);

/**
 * The default colour applies only when `color` is undefined, which is what the bar passes on when
 * it has no `titleColor`. It differs from the default of a right item.
 */
export function LeftItem({ item, color = Colors.textBlack }: Props<LeftItemRecord>) {
  const { title, icon, onPress, label } = item;
  return (
    <Touchable style={itemBox} onPress={onPress} accessibilityLabel={label}>
      {Boolean(title) && (
        <Text nOfLines={1} style={[styles.title, styles.centred, { color }]}>
          {title}
        </Text>
      )}
      {icon && <ItemIcon icon={icon} color={color} />}
    </Touchable>
  );
}

export function RightItem({ item, color = Colors.black, testID }: Props<RightItemRecord>) {
  const { title, icon, onPress, label, titleStyle, component, enableTouch = true } = item;

  // Comes before the button: of such an item only the icon is drawn. Its title serves as a spoken
  // name, and `onPress`, `component` and `enableTouch` have no effect.
  if (item.hasTootip) {
    return (
      <PopoverTooltip
        setBelow
        accessibilityLabel={nameOf(item)}
        tooltipContainerStyle={styles.menu}
        items={item.itemsTooltip ?? []}
        buttonComponent={
          <View style={styles.menuButton} testID={testID}>
            {icon && <ItemIcon icon={icon} color={color} />}
          </View>
        }
      />
    );
  }
  // Title, icon and component can stand together, in this order. `titleStyle` comes last in its
  // list and so may override the colour.
  return (
    <Touchable
      style={[itemBox, styles.atEnd]}
      onPress={onPress}
      disable={!enableTouch}
      accessibilityLabel={label}
      testID={testID}
    >
      {Boolean(title) && <Text style={[styles.title, { color }, titleStyle]}>{title}</Text>}
      {icon && <ItemIcon icon={icon} color={color} />}
      {component}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  icon: { width: scale(20), height: scale(20) },
  title: { fontSize: scale(15), fontFamily: Fonts.SEMI_BOLD_FONT },
  centred: { textAlign: 'center' },
  atEnd: { alignItems: 'flex-end' },
  menu: { marginRight: 5 },
  menuButton: {
    width: percentOfWidth(6),
    height: percentOfWidth(6),
    justifyContent: 'center',
    alignItems: 'flex-end',
  },
});
