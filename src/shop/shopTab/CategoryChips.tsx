import { type ComponentRef, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import SvgIcon from '../../components/elements/SvgIcon';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import type { ShopCategory } from '../../core/shop/records';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import type { Id } from '../../foundation/id';
import { Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { reducedMotion } from '../../platform/assistance';

interface Props {
  categories: readonly ShopCategory[];
  chosen?: Id;
  onChoose: (category: ShopCategory) => void;
}

/** The categories of the shop; the one that is pressed moves into the middle. */
export default function CategoryChips({ categories, chosen, onChoose }: Props) {
  const { Fonts } = useTheme();
  const row = useRef<ComponentRef<typeof ScrollView>>(null);
  const places = useRef(new Map<Id, { x: number; width: number }>());

  const choose = (category: ShopCategory) => {
    onChoose(category);
    const place = places.current.get(category.id);
    if (place)
      row.current?.scrollTo({
        x: Math.max(place.x + (place.width - Dimens.screenWidth) / 2, 0),
        animated: !reducedMotion.isOn(),
      });
  };

  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.chips}
      role="tablist"
    >
      {categories.map((category) => {
        const isChosen = category.id === chosen;
        return (
          <Touchable
            key={category.id}
            style={[styles.chip, isChosen && styles.chosen]}
            hitSlop={7}
            onPress={() => choose(category)}
            onLayout={({ nativeEvent }) => places.current.set(category.id, nativeEvent.layout)}
            role="tab"
            aria-selected={isChosen}
            eventName={AnalyticTracking.shopV2.SELECT_SHOP_CATEGORY_TABSHOP}
            eventParams={{ ...category }}
            testID={`category-${category.id}`}
          >
            {category.is_starred && <SvgIcon name={isChosen ? 'star_line' : 'star_line_black'} width={scale(14)} />}
            <Text nOfLines={1} style={[Fonts.text14Semi, isChosen && Fonts.textWhite]}>
              {category.name}
            </Text>
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // The items keep their place when the categories come
  row: { flexGrow: 0, minHeight: scale(44) },
  chips: { gap: scale(8), paddingLeft: percentOfWidth(5), paddingRight: scale(50), paddingBottom: scale(14) },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(6),
    height: scale(30),
    paddingHorizontal: scale(14),
    borderWidth: 1,
    borderColor: Colors.lightGray,
    borderRadius: scale(15),
    backgroundColor: Colors.white,
  },
  chosen: { borderColor: Colors.lightBlue, backgroundColor: Colors.lightBlue },
});
