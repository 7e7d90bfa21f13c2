import { StyleSheet, View } from 'react-native';
import Button from '../../../components/elements/Button';
import Text from '../../../components/elements/Text';
import Picture from '../../../components/pictures/Picture';
import { useLeadGroup } from '../../../core/advocate/access';
import type { ShopCategory } from '../../../core/shop/records';
import { leadDefinitionGroup } from '../../../foundation/constants/leads';
import { arrayFormat } from '../../../foundation/formats/lists';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import NewShopItem from '../../../shop/priceTiles/NewShopItem';
import { SIDE } from './measures';

interface Props {
  group?: ShopCategory;
  /** The other categories are shown, too. */
  isExpanded: boolean;
  onExpand: () => void;
}

/** The products of the user's own organisation, before all others. */
export default function HighlightBlock({ group, isExpanded, onExpand }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const displayName = useLeadGroup() === leadDefinitionGroup.VOZ;
  const services = arrayFormat(group?.test_categories);
  if (!group || services.length === 0) return null;
  return (
    <View style={styles.block}>
      <View style={styles.head}>
        {Boolean(group.icon) && <Picture source={group.icon ?? ''} style={styles.logo} contentFit="contain" />}
        <Text role="heading" aria-level={2} style={[Fonts.text20Semi, styles.name]}>
          {group.name}
        </Text>
      </View>
      {Boolean(group.image) && <Picture source={group.image ?? ''} style={styles.picture} />}
      <View style={styles.grid}>
        {services.map((item) => (
          <NewShopItem
            key={item.id}
            item={item}
            isActivePayment
            showOriginalPrice
            isAffiliateMode
            isRivOruv
            verticalPrice
            displayName={displayName}
          />
        ))}
      </View>
      {!isExpanded && (
        <Button
          kind="outline"
          title={t('cart_and_shop.view_more_products')}
          onPress={onExpand}
          style={styles.more}
          testID="more-products"
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: scale(28) },
  head: { flexDirection: 'row', alignItems: 'center', marginHorizontal: SIDE, marginBottom: scale(12) },
  logo: { width: scale(32), height: scale(32), marginRight: scale(8) },
  name: { flex: 1 },
  picture: {
    height: scale(120),
    marginHorizontal: SIDE,
    marginBottom: scale(12),
    borderRadius: scale(10),
    backgroundColor: themeColors.brilliantWhite,
  },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: scale(12), paddingLeft: SIDE },
  more: { marginTop: scale(20), marginHorizontal: SIDE },
});
