/*
 * Shows the loading picture or a button that calls loadMore again, as the two flags say.
 */
import { StyleSheet, View } from 'react-native';
import { scale } from '../../foundation/theme/sizes';
import LoadingPicture from '../loading/LoadingPicture';
import TryAgain from '../loading/TryAgain';

interface Props {
  isLoadingMore?: boolean;
  hasMoreFailed?: boolean;
  loadMore: () => void;
}

/** Below the rows of a list that loads page after page: `ListFooterComponent={<ListEnd {...list} />}`. */
export default function ListEnd({ isLoadingMore, hasMoreFailed, loadMore }: Props) {
  // With neither flag the box stays, empty and at least 100 high, so the end of the list doesn't
  // jump when a short picture comes or goes.
  return (
    <View style={styles.end}>
      {isLoadingMore && <LoadingPicture size={scale(60)} />}
      {hasMoreFailed && <TryAgain onPress={loadMore} style={styles.failed} />}
    </View>
  );
}

const styles = StyleSheet.create({
  end: { minHeight: 100, alignItems: 'center', justifyContent: 'center' },
  failed: { paddingVertical: scale(16) },
});
