import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import InputText from '../../components/inputs/InputText';
import List from '../../components/lists/List';
import TryAgain from '../../components/loading/TryAgain';
import { useTransitionEnd } from '../../components/loading/useTransitionEnd';
import Wrapper from '../../components/loading/Wrapper';
import NavBar from '../../components/navBar/NavBar';
import HelpItem from '../../components/rows/HelpItem';
import FAQPlaceHolder from '../../components/skeletons/FAQPlaceHolder';
import { getFaq } from '../../core/content/endpoints';
import type { Faq } from '../../core/content/records';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { useLoaded } from '../../core/request/useLoaded';
import { bodyOf } from '../../foundation/access';
import { keyExtractor } from '../../foundation/formats/lists';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { matching } from './matching';

const PLACEHOLDERS = [0, 1, 2, 3];

const openAnswer = (question: Faq) => NavigationHelper.navigate('HelpDetailScreen', { data: question });

/** What people ask most often. */
export default function HelpScreen() {
  const [search, setSearch] = useState('');
  const {
    content: questions = [],
    isLoading,
    hasFailed,
    reload,
  } = useLoaded('questions', async () => bodyOf(await getFaq())?.data, useTransitionEnd());

  return (
    <Wrapper paddingHeader>
      <NavBar rightItemComponent={() => <SearchField text={search} onChange={setSearch} />} />
      {isLoading && PLACEHOLDERS.map((place) => <FAQPlaceHolder key={place} />)}
      {hasFailed && <TryAgain onPress={reload} />}
      {!isLoading && !hasFailed && (
        <List
          data={matching(questions, search)}
          renderItem={({ item, index }) => (
            <HelpItem item={item} index={index} textSearch={search} onClickItem={openAnswer} />
          )}
          extraData={search}
          keyExtractor={keyExtractor}
          ListFooterComponent={<View style={styles.end} />}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
          testID="questions"
        />
      )}
    </Wrapper>
  );
}

function SearchField({ text, onChange }: { text: string; onChange: (text: string) => void }) {
  const { t } = useTexts();
  return (
    <View style={styles.search}>
      <Image source={Images.IC_SEARCH} style={styles.searchIcon} />
      <InputText
        value={text}
        onChangeText={onChange}
        placeholder={t('search_input')}
        accessibilityLabel={t('search_input')}
        clearButtonMode="always"
        returnKeyType="search"
        style={styles.searchText}
        testID="search-question"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    width: percentOfWidth(80),
    height: 35,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: Colors.lightGray,
  },
  searchIcon: { width: 16, height: 16, marginRight: 8 },
  searchText: { height: 33, paddingVertical: 0, fontSize: scale(16) },
  end: { height: 50 },
});
