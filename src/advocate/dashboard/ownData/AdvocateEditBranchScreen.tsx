import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Image, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import SearchField from '../../../components/inputs/SearchField';
import List from '../../../components/lists/List';
import ListEnd from '../../../components/lists/ListEnd';
import EmptyState from '../../../components/loading/EmptyState';
import LoadingComponent from '../../../components/loading/LoadingComponent';
import TryAgain from '../../../components/loading/TryAgain';
import NavBar from '../../../components/navBar/NavBar';
import type { RouteParams } from '../../../core/navigation/routes';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import { useBranchChange } from './useBranchChange';

/** Where in the organisation the advocate works from now on. */
export default function AdvocateEditBranchScreen({
  navigation,
}: NativeStackScreenProps<RouteParams, 'AdvocateEditBranchScreen'>) {
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  const close = () => navigation.isFocused() && navigation.goBack();
  const { branch, search, setSearch, list, isBusy, choose, backToBranches } = useBranchChange(close);

  const goBack = () => {
    // The change is under way
    if (isBusy) return;
    if (branch) backToBranches();
    else close();
  };

  return (
    <View style={styles.page}>
      <NavBar title={t(branch ? 'affiliate.choose_department' : 'affiliate.choose_branch')} customBackAction={goBack} />
      <SearchField
        value={search}
        onChange={setSearch}
        placeholder={t('affiliate.search_branch_department')}
        accessibilityLabel={t('affiliate.search_branch_department')}
        style={styles.search}
      />
      {list.isLoading && list.rows.length === 0 ? (
        <View style={styles.loading}>
          <LoadingComponent style={Common.backgroundReset} />
        </View>
      ) : list.hasFailed && list.rows.length === 0 ? (
        <TryAgain onPress={list.reload} />
      ) : (
        <List
          key={branch?.id}
          data={list.rows}
          renderItem={({ item }) => (
            <Touchable style={styles.row} onPress={() => choose(item)} disabled={isBusy} testID={`unit-${item.id}`}>
              <Text style={[Fonts.text16, styles.name]}>{item.name}</Text>
              <Image source={Images.IC_RIGHT_CHEVRON} style={styles.arrow} resizeMode="contain" alt="" />
            </Touchable>
          )}
          keyExtractor={({ id }) => String(id)}
          refreshing={list.isRefreshing}
          onRefresh={list.refresh}
          onEndReached={list.loadMore}
          onEndReachedThreshold={0.5}
          keyboardShouldPersistTaps="handled"
          ListEmptyComponent={
            <EmptyState text={t(branch ? 'affiliate.department_not_found' : 'affiliate.branch_not_found')} />
          }
          ListFooterComponent={<ListEnd {...list} />}
        />
      )}
      {isBusy && <LoadingComponent paddingHeader />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  loading: { flex: 1 },
  search: { marginHorizontal: percentOfWidth(5), marginBottom: scale(8) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: scale(52),
    marginHorizontal: percentOfWidth(5),
    paddingVertical: scale(8),
    borderBottomWidth: 1,
    borderBottomColor: Colors.whisperGrey,
  },
  name: { flex: 1, marginRight: scale(12) },
  arrow: { width: scale(12), height: scale(12) },
});
