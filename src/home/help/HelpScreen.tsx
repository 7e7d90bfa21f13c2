import { useState } from 'react';
import { StyleSheet } from 'react-native';
import SearchField from '../../components/inputs/SearchField';
import List from '../../components/lists/List';
import EmptyState from '../../components/loading/EmptyState';
import TryAgain from '../../components/loading/TryAgain';
import { useTransitionEnd } from '../../components/loading/useTransitionEnd';
import Wrapper from '../../components/loading/Wrapper';
import NavBar from '../../components/navBar/NavBar';
import HelpItem from '../../components/rows/HelpItem';
import FAQPlaceHolder from '../../components/skeletons/FAQPlaceHolder';
import PageTitle from '../../components/titles/PageTitle';
import { getFaq } from '../../core/content/endpoints';
import type { Faq } from '../../core/content/records';
import { NavigationHelper } from '../../core/navigation/NavigationHelper';
import { bodyOf } from '../../core/request/reply';
import { useLoaded } from '../../core/request/useLoaded';
import { keyExtractor } from '../../foundation/formats/lists';
import { useTexts } from '../../foundation/texts/useTexts';
import { percentOfWidth } from '../../foundation/theme/sizes';
import { matching } from './matching';

const PLACEHOLDERS = [0, 1, 2, 3];

const openAnswer = (question: Faq) => NavigationHelper.navigate('HelpDetailScreen', { data: question });

/** What people ask most often. */
export default function HelpScreen() {
  const { t } = useTexts();
  const [search, setSearch] = useState('');
  const {
    content: questions = [],
    isLoading,
    hasFailed,
    reload,
  } = useLoaded('questions', async () => bodyOf(await getFaq())?.data, useTransitionEnd());

  return (
    <Wrapper paddingHeader>
      <PageTitle isHidden title={t('learn_about_tessaron')} />
      <NavBar
        rightItemComponent={() => (
          <SearchField value={search} onChange={setSearch} style={styles.search} testID="search-question" />
        )}
      />
      {isLoading && PLACEHOLDERS.map((place) => <FAQPlaceHolder key={place} />)}
      {hasFailed && <TryAgain onPress={reload} />}
      {!isLoading && !hasFailed && (
        <List
          data={matching(questions, search)}
          renderItem={({ item, index }) => (
            <HelpItem item={item} index={index} textSearch={search} onClickItem={openAnswer} />
          )}
          extraData={search}
          ListEmptyComponent={search ? <EmptyState text={t('nothing_found')} /> : null}
          keyExtractor={keyExtractor}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
          testID="questions"
        />
      )}
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  search: { width: percentOfWidth(80), height: 40 },
});
