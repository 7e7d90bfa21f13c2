import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import List from '../../components/lists/List';
import ListEnd from '../../components/lists/ListEnd';
import TryAgain from '../../components/loading/TryAgain';
import DaoPlaceHolder from '../../components/skeletons/DaoPlaceHolder';
import type { DaoProject } from '../../core/dao/records';
import type { usePagedList } from '../../core/request/usePagedList';
import { keyExtractor } from '../../foundation/formats/lists';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import VelunorDAOComponent from './VelunorDAOComponent';

interface Props {
  list: ReturnType<typeof usePagedList<DaoProject, never>>;
  /** Where there are no projects. */
  empty: ReactElement;
  testID?: string;
}

/** Projects as cards, with more at the end. */
export default function ProjectList({ list, empty, testID }: Props) {
  const { Common } = useTheme();
  return (
    <View style={[styles.page, Common.backgroundAzure]}>
      <List
        data={list.rows}
        renderItem={({ item }) => <VelunorDAOComponent item={item} />}
        keyExtractor={keyExtractor}
        contentContainerStyle={styles.content}
        ListEmptyComponent={
          list.isLoading ? (
            <>
              <DaoPlaceHolder />
              <DaoPlaceHolder />
              <DaoPlaceHolder />
            </>
          ) : list.hasFailed ? (
            <TryAgain onPress={list.reload} />
          ) : (
            empty
          )
        }
        ListFooterComponent={<ListEnd {...list} />}
        onEndReached={list.loadMore}
        onEndReachedThreshold={0.6}
        refreshing={list.isRefreshing}
        onRefresh={list.refresh}
        testID={testID}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, content: { paddingTop: scale(16) } });
