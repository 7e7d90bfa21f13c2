import { useState } from 'react';
import { StyleSheet } from 'react-native';
import SearchField from '../../components/inputs/SearchField';
import PagedList from '../../components/lists/PagedList';
import EmptyState from '../../components/loading/EmptyState';
import Page from '../../components/page/Page';
import ProfilePlaceHolder from '../../components/skeletons/ProfilePlaceHolder';
import { usePersonPages } from '../../core/profiles/loads';
import { useReportPreviews } from '../../core/reports/loads';
import { checkIsTestAccount } from '../../core/session/access';
import { useAppSelector } from '../../core/store/hooks';
import { typeView as views } from '../../foundation/constants/persons';
import type { Id } from '../../foundation/id';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Images } from '../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import ProfileItem from './ProfileItem';
import { personsBar } from './personsBar';
import ViewSwitch from './ViewSwitch';

const PLACEHOLDERS = [0, 1, 2, 3, 4, 5];

/** Everybody whose saliva is tested, with their reports and samples. */
export default function ProfileScreen() {
  const { t } = useTexts();
  const isTester = useAppSelector(({ userprofile }) => checkIsTestAccount(userprofile.userprofile.email));
  const reports = useReportPreviews().content?.count?.available_reports;
  const [search, setSearch] = useState('');
  const [view, setView] = useState<number>(views.listView);
  const [folded, setFolded] = useState<readonly Id[]>([]);
  const persons = usePersonPages(search);

  const fold = (id: Id) => setFolded(folded.includes(id) ? folded.filter((one) => one !== id) : [...folded, id]);

  return (
    <Page title={t('gene_profile')} ground={Colors.azure} bar={personsBar(false)} hasList>
      {isTester && <SearchField value={search} onChange={setSearch} autoCorrect={false} style={styles.search} />}
      {(persons.isLoading || persons.rows.length > 0) && (
        <ViewSwitch reports={reports} view={view} onChange={setView} />
      )}
      <PagedList
        list={{
          ...persons,
          refresh: () => {
            // Brings everybody back, whatever has been searched for
            setSearch('');
            persons.refresh();
          },
        }}
        keyOf={({ id }) => id}
        renderRow={(person) => (
          <ProfileItem
            item={person}
            typeView={view}
            isFolded={folded.includes(person.id)}
            onFold={() => fold(person.id)}
          />
        )}
        extraData={[view, folded]}
        loading={PLACEHOLDERS.map((place) => <ProfilePlaceHolder key={place} typeView={view} />)}
        empty={
          <EmptyState drawing={Images.IC_NO_PROFILE} title={t('no_gene_profile')} text={t('gene_profile_allows')} />
        }
        toEdge
        contentStyle={styles.list}
        testID="profile-flatlist"
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  search: { marginHorizontal: percentOfWidth(5), marginBottom: scale(12), backgroundColor: Colors.white },
  list: { paddingTop: scale(4) },
});
