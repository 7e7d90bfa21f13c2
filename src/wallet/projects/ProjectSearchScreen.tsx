import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import SearchField from '../../components/inputs/SearchField';
import EmptyState from '../../components/loading/EmptyState';
import Wrapper from '../../components/loading/Wrapper';
import NavBar from '../../components/navBar/NavBar';
import PageTitle from '../../components/titles/PageTitle';
import { getListDaoProject, getNextRequest } from '../../core/dao/endpoints';
import type { DaoProject } from '../../core/dao/records';
import { usePagedList } from '../../core/request/usePagedList';
import { useSettled } from '../../core/request/useSettled';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import ProjectList from './ProjectList';

const PAUSE = 600;

/** Finds projects by what is typed. */
export default function ProjectSearchScreen() {
  const { t } = useTexts();
  const { Common } = useTheme();
  const [text, setText] = useState('');
  const query = text.trim();
  const { value: settled } = useSettled(query, PAUSE);
  const found = usePagedList<DaoProject, string>(
    (search) => (search ? getListDaoProject({ search }) : undefined),
    settled,
    { loadNext: getNextRequest },
  );
  // Nothing is missing before it has been looked for
  const list = { ...found, isLoading: found.isLoading || settled !== query };
  return (
    <Wrapper paddingHeader>
      <PageTitle isHidden title={`${t('search_input')}: ${t('velunor_dao.velunor_dao')}`} />
      <NavBar titleTextView={styles.box} eventParams={{}}>
        <SearchField
          autoFocus
          value={text}
          onChange={setText}
          placeholder=""
          hasClear={false}
          style={styles.field}
          testID="input-search-project"
        />
      </NavBar>
      <View style={[styles.results, Common.backgroundAzure]}>
        {Boolean(query) && (
          <ProjectList list={list} empty={<EmptyState text={t('nothing_found')} />} testID="found-projects" />
        )}
      </View>
    </Wrapper>
  );
}

const LEFT = percentOfWidth(14);

const styles = StyleSheet.create({
  box: { left: LEFT, width: Dimens.screenWidth - LEFT - percentOfWidth(5), justifyContent: 'flex-start' },
  field: { flex: 1, height: scale(36), borderWidth: 1, borderColor: Colors.lightGray, backgroundColor: Colors.white },
  results: { flex: 1 },
});
