import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import PageScroll from '../../../components/lists/PageScroll';
import RefreshControl from '../../../components/lists/RefreshControl';
import EmptyState from '../../../components/loading/EmptyState';
import TryAgain from '../../../components/loading/TryAgain';
import Wrapper from '../../../components/loading/Wrapper';
import ProfilePlaceHoder from '../../../components/skeletons/ProfilePlaceHoder';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import { checkIsTestAccount } from '../../../core/session/access';
import { useAppSelector } from '../../../core/store/hooks';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { typeView } from '../../../foundation/constants/persons';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Dimens } from '../../../foundation/theme/Dimens';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import ModalSearchProfile from './ModalSearchProfile';
import PersonCard from './PersonCard';
import { useProfiles } from './useProfiles';

/** The tested persons with what their genes tell, and those who wait for it. */
export default function ProfileTabScreen() {
  const { t } = useTexts();
  const { persons, isLoading, hasFailed, load } = useProfiles();
  const [isSearching, setSearching] = useState(false);

  return (
    <Wrapper marginTopDimen={Dimens.navBarPaddingTop}>
      <View style={styles.page}>
        <Header onSearch={() => setSearching(true)} />
        <PageScroll
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.list}
          refreshControl={<RefreshControl refreshing={false} onRefresh={load} />}
          testID="profiles"
        >
          {persons.map((person) => (
            <PersonCard key={person.id} item={person} />
          ))}
          {!persons.length &&
            (isLoading ? (
              <ProfilePlaceHoder typeView={typeView.listView} />
            ) : hasFailed ? (
              <TryAgain onPress={load} />
            ) : (
              <EmptyState drawing={Images.IC_NO_PROFILE} title={t('no_gene_profile')} text={t('gene_profile_allows')} />
            ))}
        </PageScroll>
      </View>
      {isSearching && <ModalSearchProfile setVisible={setSearching} reportData={persons} />}
    </Wrapper>
  );
}

function Header({ onSearch }: { onSearch: () => void }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const isTester = useAppSelector(({ userprofile }) => checkIsTestAccount(userprofile.userprofile.email));
  return (
    <View style={styles.head}>
      <Text role="heading" aria-level={1} nOfLines={1} style={[Fonts.text24Bold, styles.title]}>
        {t('TabProfiles')}
      </Text>
      {isTester && (
        <Touchable style={styles.search} onPress={onSearch} accessibilityLabel={t('search_input')}>
          <Image source={Images.IC_SEARCH_NAVBAR} resizeMode="contain" />
        </Touchable>
      )}
      <Touchable
        style={styles.add}
        onPress={() => NavigationHelper.navigate('AddProfileScreen')}
        eventName={AnalyticTracking.profile.CLICK_ADD_GENE_PROFILE_SCREEN}
        testID="button-add-profile"
      >
        <Image source={Images.ic_plus_white} style={styles.plus} resizeMode="contain" />
        <Text style={[Fonts.text16Semi, Fonts.textWhite]}>{t('add')}</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.azure },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    height: scale(64) + Dimens.navBarPaddingTop,
    paddingTop: Dimens.navBarPaddingTop,
    paddingHorizontal: percentOfWidth(5),
  },
  title: { flex: 1 },
  search: { width: 44, height: 44, marginRight: scale(8), alignItems: 'center', justifyContent: 'center' },
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(8),
    height: scale(40),
    paddingLeft: scale(12),
    paddingRight: scale(16),
    borderRadius: scale(5),
    backgroundColor: Colors.lightBlue,
  },
  plus: { width: scale(16), height: scale(16) },
  list: { paddingHorizontal: percentOfWidth(5), paddingTop: scale(4) },
});
