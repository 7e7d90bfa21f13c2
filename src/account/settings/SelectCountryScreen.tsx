/*
 * Shows a searchable list of countries and hands the chosen one to the screen that asked, through
 * the answer function in the route parameters. The search text is local state, and each change of
 * it filters the list again while rendering. Choosing a row answers first and then pops the
 * screen.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { useNoFloatingButtons } from '../../components/floating/freeScreens';
import SearchField from '../../components/inputs/SearchField';
import EmptyState from '../../components/loading/EmptyState';
import Page from '../../components/page/Page';
import CountryCodeItem from '../../components/rows/CountryCodeItem';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import type { RouteParams } from '../../core/navigation/routes';
import { type CountryEntry, countryName, findCountries } from '../../foundation/countries';
import { useTexts } from '../../foundation/texts/useTexts';
import { Dimens } from '../../foundation/theme/Dimens';
import { percentOfWidth } from '../../foundation/theme/sizes';

type Props = NativeStackScreenProps<RouteParams, 'SelectCountryScreen' | 'SelectCountryStack'>;

/**
 * Has to equal the real height of a CountryCodeItem, because getItemLayout places rows by it
 * without measuring. Row 3, for example, is taken to start at 3 * 50 = 150; with a wrong height
 * the list would scroll to wrong places or show gaps.
 */
const ROW_HEIGHT = 50;

/** Chooses the dial code in front of a phone number. */
export default function SelectCountryScreen({ route }: Props) {
  // The language serves the search as well as the shown names, so both follow a change of language
  // together.
  const { t, language } = useTexts();
  const [search, setSearch] = useState('');
  useNoFloatingButtons();
  // The answer goes out before the pop, so the asking side has its country by the time this screen
  // is left.
  const choose = (country: CountryEntry) => {
    route.params.answer(country);
    NavigationHelper.pop();
  };

  return (
    <Page title={t('select_country')} hasList>
      <SearchField
        autoFocus
        value={search}
        onChange={setSearch}
        accessibilityLabel={t('select_country')}
        style={styles.search}
        testID="input-search-country"
      />
      <FlatList
        data={findCountries(search, language)}
        keyExtractor={({ iso2 }) => iso2}
        renderItem={({ item }) => (
          <CountryCodeItem item={item} name={countryName(item, language)} onClickItem={choose} />
        )}
        ListEmptyComponent={<EmptyState text={t('nothing_found')} isSearch />}
        getItemLayout={(_, index) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index })}
        initialNumToRender={14}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.list}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  search: { marginHorizontal: percentOfWidth(5), marginBottom: 10 },
  list: { paddingBottom: Dimens.tabBarPaddingBottom + 20 },
});
