/*
 * Lets the advocate pick a new place of work in two steps on one screen: first a branch, then a
 * department in it. `useBranchChange` holds the step, the search and the list; here they are only
 * drawn. A set `branch` means the second step, which changes the title, the words for an empty
 * list and what going back does.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Image, StyleSheet } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import SearchField from '../../../components/inputs/SearchField';
import PagedList from '../../../components/lists/PagedList';
import Page from '../../../components/page/Page';
import type { RouteParams } from '../../../core/navigation/routes';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import { useBranchChange } from './useBranchChange';

/** Where in the organisation the advocate works from now on. */
export default function AdvocateEditBranchScreen({
  navigation,
}: NativeStackScreenProps<RouteParams, 'AdvocateEditBranchScreen'>) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  // Does nothing unless this screen is in front, so a late call can't take another screen off the
  // stack.
  const close = () => navigation.isFocused() && navigation.goBack();
  // `choose` gets the pressed row in both steps.
  const { branch, search, setSearch, list, isBusy, choose, backToBranches } = useBranchChange(close);

  // Going back in the second step returns to the branches, and only from the first does it leave
  // the screen. The list's `key` changes with the branch, so each step starts with a freshly
  // mounted list. Rows are disabled while `isBusy`, which keeps a second choice from starting
  // meanwhile.
  return (
    <Page
      title={t(branch ? 'affiliate.choose_department' : 'affiliate.choose_branch')}
      busy={isBusy}
      hasList
      bar={{ customBackAction: branch ? backToBranches : close }}
    >
      <SearchField
        value={search}
        onChange={setSearch}
        placeholder={t('affiliate.search_branch_department')}
        accessibilityLabel={t('affiliate.search_branch_department')}
        style={styles.search}
      />
      <PagedList
        key={branch?.id}
        list={list}
        keyOf={({ id }) => id}
        lines
        renderRow={(unit) => (
          <Touchable style={styles.row} onPress={() => choose(unit)} disabled={isBusy} testID={`unit-${unit.id}`}>
            <Text style={[Fonts.text16, styles.name]}>{unit.name}</Text>
            <Image source={Images.IC_RIGHT_CHEVRON} style={styles.arrow} resizeMode="contain" alt="" />
          </Touchable>
        )}
        empty={t(branch ? 'affiliate.department_not_found' : 'affiliate.branch_not_found')}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  search: { marginHorizontal: percentOfWidth(5), marginBottom: scale(8) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: scale(52),
    paddingVertical: scale(8),
  },
  name: { flex: 1, marginRight: scale(12) },
  arrow: { width: scale(12), height: scale(12) },
});
