import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { scale } from '../../foundation/theme/sizes';
import LoadingComponent from './LoadingComponent';
import Outdated from './Outdated';
import TryAgain from './TryAgain';

/** What `useLoaded` gives. */
export interface LoadedRecord<Content> {
  content: Content | undefined;
  hasFailed: boolean;
  hasReloadFailed: boolean;
  reload: () => void;
}

interface Props<Content> {
  page: LoadedRecord<Content>;
  /** Grey blocks in the shape of what follows, so that nothing moves when it comes. */
  loading?: ReactNode;
  /** In a card or a row, which is lower than a page. */
  isPart?: boolean;
  children: (content: Content) => ReactNode;
}

/** One record in its place: what stands there before it has come, when it doesn't come, and when it may be old. */
export default function Loaded<Content>({ page, loading, isPart = false, children }: Props<Content>) {
  const { content, hasFailed, hasReloadFailed, reload } = page;
  if (content !== undefined) {
    return (
      <>
        {hasReloadFailed && <Outdated onPress={reload} />}
        {children(content)}
      </>
    );
  }
  if (hasFailed) return <TryAgain onPress={reload} isPart={isPart} />;
  return loading ?? <LoadingComponent style={[styles.loading, isPart && styles.part]} />;
}

const styles = StyleSheet.create({
  loading: { position: 'relative', minHeight: scale(240), backgroundColor: 'transparent' },
  part: { minHeight: scale(110) },
});
