import { useState } from 'react';
import { StyleSheet } from 'react-native';
import SearchField from '../../components/inputs/SearchField';
import Page from '../../components/page/Page';
import { getListDaoProject, getNextRequest } from '../../core/dao/endpoints';
import type { DaoProject } from '../../core/dao/records';
import { usePagedList } from '../../core/request/usePagedList';
import { useSettled } from '../../core/request/useSettled';
import { useTexts } from '../../foundation/texts/useTexts';
import { Colors } from '../../foundation/theme/Colors';
import { Dimens } from '../../foundation/theme/Dimens';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import ProjectList from './ProjectList';

const PAUSE = 600;

/** Finds projects by what is typed. */
export default function ProjectSearchScreen() {
  const { t } = useTexts();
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
    <Page
      title={`${t('search_input')}: ${t('velunor_dao.velunor_dao')}`}
      isHidden
      ground={Colors.azure}
      hasList
      bar={{
        titleTextView: styles.box,
        eventParams: {},
        children: (
          <SearchField
            autoFocus
            value={text}
            onChange={setText}
            hasClear={false}
            style={styles.field}
            testID="input-search-project"
          />
        ),
      }}
    >
      {Boolean(query) && <ProjectList list={list} empty={t('nothing_found')} isSearch testID="found-projects" />}
    </Page>
  );
}

const LEFT = percentOfWidth(14);

const styles = StyleSheet.create({
  box: { left: LEFT, width: Dimens.screenWidth - LEFT - percentOfWidth(5), justifyContent: 'flex-start' },
  field: { flex: 1, height: scale(36), borderWidth: 1, borderColor: Colors.lightGray, backgroundColor: Colors.white },
});
