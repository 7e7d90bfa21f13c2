import { useState } from 'react';
import { StyleSheet } from 'react-native';
import SearchField from '../../components/inputs/SearchField';
import List from '../../components/lists/List';
import EmptyState from '../../components/loading/EmptyState';
import Loaded from '../../components/loading/Loaded';
import { useTransitionEnd } from '../../components/loading/useTransitionEnd';
import Page from '../../components/page/Page';
import HelpItem from '../../components/rows/HelpItem';
import FAQPlaceHolder from '../../components/skeletons/FAQPlaceHolder';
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
  const faq = useLoaded('questions', async () => bodyOf(await getFaq())?.data, useTransitionEnd());

  return (
    <Page
      title={t('learn_about_tessaron')}
      isHidden
      bar={{
        rightItemComponent: () => (
          <SearchField value={search} onChange={setSearch} style={styles.search} testID="search-question" />
        ),
      }}
      hasList
    >
      <Loaded page={faq} loading={PLACEHOLDERS.map((place) => <FAQPlaceHolder key={place} />)}>
        {(questions) => (
          <List
            data={matching(questions, search)}
            renderItem={({ item, index }) => (
              <HelpItem item={item} index={index} textSearch={search} onClickItem={openAnswer} />
            )}
            lines={styles.line}
            extraData={search}
            ListEmptyComponent={
              <EmptyState
                isSearch={questions.length > 0}
                text={t(questions.length ? 'nothing_found' : 'cart_and_shop.nothing_on_sale')}
              />
            }
            keyExtractor={keyExtractor}
            showsVerticalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            keyboardDismissMode="on-drag"
            testID="questions"
          />
        )}
      </Loaded>
    </Page>
  );
}

const styles = StyleSheet.create({
  line: { marginHorizontal: percentOfWidth(5) },
  // Beside the way back, however narrow the window is
  search: { width: percentOfWidth(100) - 76, height: 40 },
});
