import { StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Picture from '../../components/pictures/Picture';
import type { OrderInShop } from '../../core/navigation/params/shop';
import type { ShopCategory } from '../../core/shop/records';
import { useAppSelector } from '../../core/store/hooks';
import { leadDefinitionGroup } from '../../foundation/constants/leads';
import { arrayFormat } from '../../foundation/formats/lists';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { inPairs } from '../categories/TileRow';
import ProductShoppingItem from '../priceTiles/ProductShoppingItem';

interface Props {
  group?: ShopCategory;
  order: OrderInShop;
}

/** What the shop recommends before all else. */
export default function HighlightBlock({ group, order }: Props) {
  const { Fonts } = useTheme();
  const isOfBank = useAppSelector(
    ({ userprofile }) => userprofile.userprofile.associated_organization === leadDefinitionGroup.VOZ,
  );
  const items = arrayFormat(group?.test_categories);
  if (!group || !items.length) return null;
  return (
    <View style={styles.block}>
      <View style={styles.head}>
        {Boolean(group.icon) && <Picture source={group.icon} contentFit="contain" style={styles.logo} />}
        <Text nOfLines={1} role="heading" aria-level={2} style={[Fonts.text20Semi, styles.name]}>
          {group.name}
        </Text>
      </View>
      {Boolean(group.image) && <Picture source={group.image} contentFit="cover" style={styles.banner} />}
      {inPairs(items).map((pair) => (
        <View key={pair[0]?.id} style={styles.row}>
          {pair.map((item) => (
            <ProductShoppingItem
              key={item.id}
              item={item}
              isActivePayment
              isRivOruv
              displayName={isOfBank}
              {...order}
            />
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: scale(20), marginRight: -percentOfWidth(2.6) },
  head: { flexDirection: 'row', alignItems: 'center', gap: scale(8), marginBottom: scale(12) },
  logo: { width: scale(48), height: scale(24) },
  name: { flex: 1 },
  banner: { height: scale(120), marginRight: percentOfWidth(2.6), marginBottom: scale(16), borderRadius: scale(10) },
  row: { flexDirection: 'row', marginBottom: scale(16) },
});
