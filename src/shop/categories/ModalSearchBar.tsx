import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import SearchField from '../../components/inputs/SearchField';
import DialogBox from '../../components/layers/DialogBox';
import Floating from '../../components/layers/Floating';
import { Level } from '../../components/layers/floating';
import List from '../../components/lists/List';
import EmptyState from '../../components/loading/EmptyState';
import BackButton from '../../components/navBar/BackButton';
import Picture from '../../components/pictures/Picture';
import type { OrderInShop } from '../../core/navigation/params/shop';
import type { ShopCategory, ShopService } from '../../core/shop/records';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { openItem } from '../priceTiles/openItem';
import { pictureOf } from '../priceTiles/pictureOf';
import { findItems } from './findItems';
import ItemPriceText from './ItemPriceText';

interface Props extends OrderInShop {
  visible: boolean;
  setVisible: (visible: boolean) => void;
  /** What is searched. */
  allCategories: readonly Partial<ShopCategory>[];
  /** Without it no prices are shown. */
  isActivePayment?: boolean;
  showOriginalPrice?: boolean;
}

/** Finds items among those that the caller has at hand, while the user types. */
export default function ModalSearchBar(props: Props) {
  if (!props.visible) return null;
  return (
    <Floating level={Level.sheet} onBack={() => props.setVisible(false)}>
      <Search {...props} />
    </Floating>
  );
}

/** Mounted anew each time, and empty. */
function Search({ setVisible, allCategories, isActivePayment = false, showOriginalPrice = false, ...order }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const [text, setText] = useState('');
  const close = () => setVisible(false);
  const open = (item: ShopService) => {
    close();
    const { isLeadPendingOrder, pendingOrder } = order;
    openItem(item, { fromShop: true, isLeadPendingOrder, pendingOrder });
  };

  return (
    <DialogBox style={styles.window} aria-label={t('search_products')}>
      <View style={styles.bar}>
        <BackButton eventParams={{ route: 'ModalSearchBar' }} onPress={close} />
        <SearchField
          autoFocus
          value={text}
          onChange={setText}
          placeholder={t('search_products')}
          style={styles.field}
          testID="input-search-service"
        />
      </View>
      <List
        data={findItems(allCategories, text)}
        renderItem={({ item }) => (
          <Touchable style={styles.row} onPress={() => open(item)} testID={`found-${item.id}`}>
            <Picture source={pictureOf(item)} style={styles.picture} />
            <View style={styles.words}>
              <Text nOfLines={2} style={Fonts.text16Semi}>
                {item.display_name || item.name}
              </Text>
              {isActivePayment && (
                <ItemPriceText
                  item={item}
                  showOriginalPrice={showOriginalPrice}
                  isLeadPendingOrder={order.isLeadPendingOrder}
                />
              )}
            </View>
          </Touchable>
        )}
        keyExtractor={({ id }) => String(id)}
        ListEmptyComponent={text.trim() ? <EmptyState text={t('nothing_found')} /> : null}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        contentContainerStyle={styles.list}
      />
    </DialogBox>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, paddingTop: Dimens.navBarPaddingTop, backgroundColor: Colors.white },
  bar: { flexDirection: 'row', alignItems: 'center', height: scale(64), paddingRight: percentOfWidth(5) },
  field: { flex: 1 },
  list: { paddingBottom: 50 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(12),
    minHeight: scale(76),
    marginHorizontal: percentOfWidth(5),
    paddingVertical: scale(10),
    borderBottomWidth: 1,
    borderBottomColor: Colors.whisperGrey,
  },
  picture: { width: scale(50), height: scale(50), borderRadius: scale(5), backgroundColor: Colors.brilliantWhite },
  words: { flex: 1, gap: scale(2) },
});
