import { useState } from 'react';
import { StyleSheet } from 'react-native';
import SearchField from '../../components/inputs/SearchField';
import Page from '../../components/page/Page';
import { usePagedList } from '../../core/request/usePagedList';
import { useSettled } from '../../core/request/useSettled';
import * as currentShop from '../../core/shop/current';
import type { ShopService } from '../../core/shop/records';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import SaleList from './SaleList';

const PAUSE = 800;

/** Finds items of the current shop by their names. */
export default function SearchProduct() {
  const { t } = useTexts();
  const [text, setText] = useState('');
  const query = text.trim();
  const { value: settled } = useSettled(query, PAUSE);
  const found = usePagedList<ShopService, string>(
    (wanted) => (wanted ? currentShop.searchTestCategories(wanted) : undefined),
    settled,
  );
  // Nothing is missing before it has been looked for
  const list = { ...found, isLoading: found.isLoading || settled !== query };
  return (
    <Page
      isHidden
      title={t('search_products')}
      hasList
      ground={Colors.azure}
      bar={{
        titleTextView: styles.box,
        children: (
          <SearchField
            autoFocus
            value={text}
            onChange={setText}
            placeholder={t('cart_and_shop.enter_keywords')}
            style={styles.field}
            testID="input-search-product"
          />
        ),
      }}
    >
      {Boolean(query) && (
        <SaleList
          isSearch
          list={list}
          empty={`${t('cart_and_shop.no_products_found')}“${query}”`}
          testID="search-results"
        />
      )}
    </Page>
  );
}

const LEFT = percentOfWidth(14);

const styles = StyleSheet.create({
  box: { left: LEFT, width: Dimens.screenWidth - LEFT - scale(20), justifyContent: 'flex-start' },
  field: {
    flex: 1,
    height: scale(36),
    borderWidth: 1,
    borderColor: Colors.lightGray,
    backgroundColor: Colors.white,
  },
});
