import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import List from '../../components/lists/List';
import EmptyState from '../../components/loading/EmptyState';
import LoadingPicture from '../../components/loading/LoadingPicture';
import TryAgain from '../../components/loading/TryAgain';
import NotificationItem from '../../components/rows/NotificationItem';
import NotiPlaceholder from '../../components/skeletons/NotiPlaceholder';
import { actionGetMoreNotifications, actionGetNotifications } from '../../core/account/userProfileSlice';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { keyExtractor } from '../../foundation/formats/lists';
import { useTexts } from '../../foundation/texts/useTexts';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { openNotification } from './notificationActions';

const PLACEHOLDERS = [0, 1, 2, 3, 4];

export default function NotificationsPage() {
  const { t, language } = useTexts();
  const dispatch = useAppDispatch();
  const { data, loading, meta, links, isLoadingMore } = useAppSelector(({ userprofile }) => userprofile.notifications);
  const [isAsking, setAsking] = useState(true);
  const [refreshing, setRefreshing] = useState(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the service writes in the language of the request
  useEffect(() => {
    dispatch(actionGetNotifications({ callbackRefresh: setAsking }));
  }, [dispatch, language]);
  const load = (callbackRefresh: (isLoading: boolean) => void) => dispatch(actionGetNotifications({ callbackRefresh }));

  const loadOlder = () => {
    if (links?.next && !isLoadingMore) dispatch(actionGetMoreNotifications());
  };

  const isWaiting = data.length === 0 && (loading || isAsking);
  return (
    <List
      data={data}
      renderItem={({ item, index }) => <NotificationItem item={item} index={index} onClickItem={openNotification} />}
      keyExtractor={keyExtractor}
      ListEmptyComponent={
        isWaiting ? (
          <Placeholders />
        ) : meta === null ? (
          <TryAgain onPress={() => load(setAsking)} />
        ) : (
          <EmptyState drawing={Images.IC_NOTIFY_EMPTY} text={t('notificationsDes')} />
        )
      }
      ListFooterComponent={<View style={styles.end}>{isLoadingMore && <LoadingPicture size={scale(60)} />}</View>}
      onEndReached={loadOlder}
      onEndReachedThreshold={0.2}
      refreshing={refreshing}
      onRefresh={() => load(setRefreshing)}
      testID="notifications"
    />
  );
}

const Placeholders = () => PLACEHOLDERS.map((place) => <NotiPlaceholder key={place} />);

const styles = StyleSheet.create({
  end: { height: 100, alignItems: 'center', justifyContent: 'center' },
});
