import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import List from '../../../components/lists/List';
import NavBar from '../../../components/navBar/NavBar';
import { actionGetListBanner, actionGetListService } from '../../../core/shop/shopSlice';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { Colors } from '../../../foundation/theme/Colors';
import { percentOfWidth } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import CartIcon from '../../../shop/cartNotices/CartIcon';
import AdvocateCart from './AdvocateCart';
import BannerStrip from './BannerStrip';
import CategoryBlock from './CategoryBlock';
import HighlightBlock from './HighlightBlock';
import QuickLinks from './QuickLinks';
import { useAdvocateCart } from './useAdvocateCart';
import { useAdvocateStart } from './useAdvocateStart';

/** The same in every language. */
const TITLE = 'Shop';

/** What advocates sell, at their prices; the first tab of their mode. */
export default function ShopAdvocateScreen() {
  useAdvocateStart();
  const { Common, Fonts } = useTheme();
  const dispatch = useAppDispatch();
  const categories = useAppSelector(({ shop }) => shop.services);
  const highlights = useAppSelector(({ shop }) => shop.highlightService);
  const cart = useAdvocateCart();

  const hasHighlights = highlights.length > 0;
  // Beside a partner's own products the others wait until somebody asks for them
  const [expansion, setExpansion] = useState({ hasHighlights, isExpanded: !hasHighlights });
  if (expansion.hasHighlights !== hasHighlights) setExpansion({ hasHighlights, isExpanded: !hasHighlights });
  const { isExpanded } = expansion;

  const refresh = () => {
    dispatch(actionGetListBanner());
    dispatch(actionGetListService());
  };

  return (
    <View style={[styles.page, Common.backgroundAzure]}>
      <NavBar
        hideBackButton
        title={TITLE}
        titleStyle={Fonts.text24Semi}
        titleTextView={styles.title}
        barTintColor={Colors.white}
        rightItemComponent={() => <CartIcon count={cart.count} onPress={cart.open} />}
      />
      <List
        data={isExpanded ? categories : []}
        renderItem={({ item }) => <CategoryBlock category={item} isInRow={hasHighlights} />}
        extraData={hasHighlights}
        keyExtractor={({ id }) => String(id)}
        refreshing={false}
        onRefresh={refresh}
        ListHeaderComponent={
          <>
            <BannerStrip />
            <QuickLinks />
            {hasHighlights && (
              <HighlightBlock
                group={highlights[0]}
                isExpanded={isExpanded}
                onExpand={() => setExpansion({ hasHighlights, isExpanded: true })}
              />
            )}
          </>
        }
        ListFooterComponent={<View style={styles.end} />}
        testID="advocate-shop"
      />
      <AdvocateCart {...cart.layers} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  title: { left: percentOfWidth(4.3), justifyContent: 'flex-start' },
  end: { height: 80 },
});
