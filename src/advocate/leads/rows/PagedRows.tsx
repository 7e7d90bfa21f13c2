import type { ComponentProps, ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import PagedList from '../../../components/lists/PagedList';
import EmptyState from '../../../components/loading/EmptyState';
import LoadingComponent from '../../../components/loading/LoadingComponent';
import { Images } from '../../../foundation/theme/Images';
import { scale } from '../../../foundation/theme/sizes';

interface Props<Row> extends Omit<ComponentProps<typeof PagedList<Row>>, 'renderRow' | 'empty' | 'loading' | 'toEdge'> {
  /** False: there is nobody whose rows could be asked for. */
  isWanted?: boolean;
  renderRow: (row: Row, isLast: boolean) => ReactElement | null;
  /** Stands there without rows, `isThereFirst` until they come as well. Some lists have none. */
  empty?: { text: string; isSmall?: boolean; isThereFirst?: boolean };
}

/** A `PagedList` of leads, or of those who hold them, with its drawing for an empty one. */
export default function PagedRows<Row>({ list, isWanted = true, renderRow, empty, ...others }: Props<Row>) {
  const isSmall = Boolean(empty?.isSmall);
  const drawn = (text: string) => (
    <EmptyState
      drawing={isSmall ? Images.bg_no_lead_found : Images.LeadsEmpty}
      text={text}
      style={isSmall && styles.small}
    />
  );
  return (
    <PagedList
      {...others}
      list={isWanted ? list : { ...list, isLoading: false }}
      renderRow={(row, _, isLast) => renderRow(row, isLast)}
      empty={empty && drawn(empty.text)}
      loading={
        empty?.isThereFirst && (
          <>
            {/* Nobody knows yet whether there are none */}
            {drawn('')}
            <LoadingComponent style={[styles.inView, { marginTop: isSmall ? -SMALL : -WIDE }]} />
          </>
        )
      }
      toEdge
    />
  );
}

/** What the view for an empty list leaves free around itself. */
const SMALL = scale(28);
const WIDE = scale(72);

const styles = StyleSheet.create({
  /** Below the drawing, in the place of the words. */
  inView: { position: 'relative', backgroundColor: 'transparent' },
  small: { paddingVertical: SMALL },
});
