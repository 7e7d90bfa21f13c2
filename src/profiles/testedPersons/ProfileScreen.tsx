import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import SearchField from '../../components/inputs/SearchField';
import List from '../../components/lists/List';
import ListEnd from '../../components/lists/ListEnd';
import EmptyState from '../../components/loading/EmptyState';
import TryAgain from '../../components/loading/TryAgain';
import Wrapper from '../../components/loading/Wrapper';
import ProfilePlaceHoder from '../../components/skeletons/ProfilePlaceHoder';
import { checkIsTestAccount } from '../../core/session/access';
import { useAppSelector } from '../../core/store/hooks';
import { typeView as views } from '../../foundation/constants/persons';
import type { Id } from '../../foundation/id';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { Images } from '../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import PersonsHeader from './PersonsHeader';
import ProfileItem from './ProfileItem';
import { usePersons } from './usePersons';
import ViewSwitch from './ViewSwitch';

const PLACEHOLDERS = [0, 1, 2, 3, 4, 5];

/** Everybody whose saliva is tested, with their reports and samples. */
export default function ProfileScreen() {
  const { t } = useTexts();
  const isTester = useAppSelector(({ userprofile }) => checkIsTestAccount(userprofile.userprofile.email));
  const [view, setView] = useState<number>(views.listView);
  const [folded, setFolded] = useState<readonly Id[]>([]);
  const persons = usePersons();
  const { rows } = persons;

  const fold = (id: Id) => setFolded(folded.includes(id) ? folded.filter((one) => one !== id) : [...folded, id]);

  return (
    <Wrapper marginTopDimen={Dimens.navBarPaddingTop}>
      <View style={styles.page}>
        <PersonsHeader />
        {isTester && (
          <SearchField value={persons.search} onChange={persons.setSearch} autoCorrect={false} style={styles.search} />
        )}
        {rows.length > 0 && <ViewSwitch reports={persons.reports} view={view} onChange={setView} />}
        <List
          data={persons.isLoading ? [] : rows}
          renderItem={({ item }) => (
            <ProfileItem item={item} typeView={view} isFolded={folded.includes(item.id)} onFold={() => fold(item.id)} />
          )}
          extraData={[view, folded]}
          keyExtractor={({ id }) => String(id)}
          ListEmptyComponent={
            persons.isLoading ? (
              <View>
                {PLACEHOLDERS.map((place) => (
                  <ProfilePlaceHoder key={place} typeView={view} />
                ))}
              </View>
            ) : persons.hasFailed ? (
              <TryAgain onPress={persons.reload} />
            ) : (
              <EmptyState drawing={Images.IC_NO_PROFILE} title={t('no_gene_profile')} text={t('gene_profile_allows')} />
            )
          }
          ListFooterComponent={rows.length ? <ListEnd {...persons} /> : undefined}
          onEndReached={persons.loadMore}
          onEndReachedThreshold={0.2}
          refreshing={persons.isRefreshing}
          onRefresh={persons.refresh}
          contentContainerStyle={styles.list}
          testID="profile-flatlist"
        />
      </View>
    </Wrapper>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.azure },
  search: { marginHorizontal: percentOfWidth(5), marginBottom: scale(12), backgroundColor: Colors.white },
  list: { paddingTop: scale(4) },
});
