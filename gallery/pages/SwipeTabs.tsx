import { useRef, useState } from 'react';
import { FlatList, ScrollView } from 'react-native';
import Text from '../../src/components/elements/Text';
import Touchable from '../../src/components/elements/Touchable';
import RefreshControl from '../../src/components/lists/RefreshControl';
import ScrollableTab from '../../src/components/tabs/ScrollableTab';
import SwipeTabs, { type SwipeTabsHandle } from '../../src/components/tabs/SwipeTabs';
import { useTexts } from '../../src/foundation/texts/useTexts';
import { useTheme } from '../../src/foundation/theme/useTheme';

const ROWS = Array.from({ length: 40 }, (_, index) => index);

export default function SwipeTabsPage() {
  const { t } = useTexts();
  const { Common, Fonts, Gutters } = useTheme();
  const tabs = useRef<SwipeTabsHandle>(null);
  const [page, setPage] = useState(0);
  const [refreshes, setRefreshes] = useState(0);
  const [isRefreshing, setRefreshing] = useState(false);
  const refresh = () => {
    setRefreshing(true);
    setTimeout(() => {
      setRefreshing(false);
      setRefreshes((count) => count + 1);
    }, 800);
  };

  const first = (
    <FlatList
      data={ROWS}
      testID="rows"
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
      renderItem={({ item }) => <Text style={[Gutters.size16Padding, Fonts.text14]}>{`Thông báo ${item + 1}`}</Text>}
      keyExtractor={String}
    />
  );
  const second = (
    <ScrollView contentContainerStyle={Gutters.size16Padding}>
      <ScrollView horizontal testID="chips" showsHorizontalScrollIndicator={false}>
        {ROWS.map((row) => (
          <Text key={row} style={[Gutters.size16Padding, Common.border]}>{`${row + 1}`}</Text>
        ))}
      </ScrollView>
      <Touchable style={[Common.button.buttonBottom, Gutters.size20TMargin]} onPress={() => tabs.current?.goToPage(0)}>
        <Text style={[Fonts.text16Semi, Fonts.textWhite]}>{t('notifications')}</Text>
      </Touchable>
    </ScrollView>
  );

  return (
    <>
      <ScrollableTab tabs={['One', 'Hai', 'A label that is longer']} activeTab={1} goToPage={() => undefined} />
      <Text style={[Fonts.text12, Fonts.textCenter, Gutters.size10TMargin]} testID="state">
        {`Page ${page + 1}, refreshed ${refreshes} times`}
      </Text>
      <SwipeTabs
        ref={tabs}
        pages={[
          { label: t('notifications'), content: first },
          { label: t('articles'), content: second },
        ]}
        onChangePage={setPage}
      />
    </>
  );
}
