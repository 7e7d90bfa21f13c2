import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import Touchable from '../../../components/elements/Touchable';
import EmptyState from '../../../components/loading/EmptyState';
import Loaded from '../../../components/loading/Loaded';
import Page from '../../../components/page/Page';
import ProfilePlaceHolder from '../../../components/skeletons/ProfilePlaceHolder';
import { usePersons } from '../../../core/profiles/loads';
import { checkIsTestAccount } from '../../../core/session/access';
import { useAppSelector } from '../../../core/store/hooks';
import { typeView } from '../../../foundation/constants/persons';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { scale } from '../../../foundation/theme/sizes';
import { personsBar } from '../../../profiles/testedPersons/personsBar';
import ModalSearchProfile from './ModalSearchProfile';
import PersonCard from './PersonCard';
import { sortProfile } from './profileRules';

/** The tested persons with what their genes tell, and those who wait for it. */
export default function ProfileTabScreen() {
  const { t } = useTexts();
  const isTester = useAppSelector(({ userprofile }) => checkIsTestAccount(userprofile.userprofile.email));
  const persons = usePersons();
  const [isSearching, setSearching] = useState(false);

  const search = isTester && (
    <Touchable style={styles.search} onPress={() => setSearching(true)} accessibilityLabel={t('search_input')}>
      <Image source={Images.IC_SEARCH_NAVBAR} resizeMode="contain" />
    </Touchable>
  );
  return (
    <>
      <Page
        title={t('TabProfiles')}
        ground={Colors.azure}
        bar={personsBar(true, search)}
        onRefresh={persons.refresh}
        refreshing={persons.isRefreshing}
        contentStyle={styles.list}
        testID="profiles"
      >
        <Loaded page={persons} loading={<ProfilePlaceHolder typeView={typeView.listView} />}>
          {(content) =>
            content.length ? (
              sortProfile(content).map((person) => <PersonCard key={person.id} item={person} />)
            ) : (
              <EmptyState drawing={Images.IC_NO_PROFILE} title={t('no_gene_profile')} text={t('gene_profile_allows')} />
            )
          }
        </Loaded>
      </Page>
      {isSearching && <ModalSearchProfile setVisible={setSearching} reportData={persons.content} />}
    </>
  );
}

const styles = StyleSheet.create({
  search: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  list: { paddingTop: scale(4) },
});
