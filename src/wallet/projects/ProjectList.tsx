import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import PagedList from '../../components/lists/PagedList';
import DaoPlaceHolder from '../../components/skeletons/DaoPlaceHolder';
import type { DaoProject } from '../../core/dao/records';
import type { usePagedList } from '../../core/request/usePagedList';
import { Colors } from '../../foundation/theme/Colors';
import { scale } from '../../foundation/theme/sizes';
import VelunorDAOComponent from './VelunorDAOComponent';

interface Props {
  list: ReturnType<typeof usePagedList<DaoProject, never>>;
  /** Where there are no projects. */
  empty: ReactNode;
  isSearch?: boolean;
  testID?: string;
}

/** Projects as cards, with more at the end. */
export default function ProjectList(props: Props) {
  return (
    <PagedList
      {...props}
      keyOf={({ id }) => id}
      renderRow={(project) => <VelunorDAOComponent item={project} />}
      loading={[0, 1, 2].map((card) => <DaoPlaceHolder key={card} />)}
      toEdge
      style={styles.page}
      contentStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: Colors.azure }, content: { paddingTop: scale(16) } });
