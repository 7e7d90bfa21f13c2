import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { FlatList, Image, StyleSheet, View } from 'react-native';
import InputText from '../../components/inputs/InputText';
import EmptyState from '../../components/loading/EmptyState';
import NavBar from '../../components/navBar/NavBar';
import CountryCodeItem from '../../components/rows/CountryCodeItem';
import { testSelector } from '../../components/testSelector';
import type { RouteParams } from '../../core/navigation/routes';
import { countryName, findCountries } from '../../foundation/countries';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';

type Props = NativeStackScreenProps<RouteParams, 'SelectCountryScreen' | 'SelectCountryStack'>;

const ROW_HEIGHT = 50;

/** Chooses the dial code in front of a phone number. It stays open: who opened it closes it. */
export default function SelectCountryScreen({ route }: Props) {
  const { t, language } = useTexts();
  const [search, setSearch] = useState('');

  return (
    <View style={styles.page}>
      <NavBar title={t('select_country')} titleColor={Colors.black} />
      <View style={styles.search}>
        <Image source={Images.IC_SEARCH} style={styles.icon} resizeMode="contain" />
        <InputText
          autoFocus
          value={search}
          onChangeText={setSearch}
          placeholder={t('search_input')}
          accessibilityLabel={t('select_country')}
          {...testSelector('input-search-country')}
        />
      </View>
      <FlatList
        data={findCountries(search, language)}
        keyExtractor={({ iso2 }) => iso2}
        renderItem={({ item }) => (
          <CountryCodeItem item={item} name={countryName(item, language)} onClickItem={route.params.onCallBack} />
        )}
        ListEmptyComponent={<EmptyState text={t('nothing_found')} />}
        getItemLayout={(_, index) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index })}
        initialNumToRender={14}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.list}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 40,
    marginHorizontal: 20,
    marginBottom: 10,
    paddingHorizontal: 10,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.colorDarkGray,
    borderRadius: 5,
  },
  icon: { width: scale(16), height: scale(16), marginRight: 8 },
  list: { paddingBottom: Dimens.tabBarPaddingBottom + 20 },
});
