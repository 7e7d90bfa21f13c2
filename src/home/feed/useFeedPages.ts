import { useIsFocused } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { SwipeTabsHandle } from '../../components/tabs/SwipeTabs';
import { useNotifications } from '../../core/content/loads';
import type { RouteParams } from '../../core/navigation/routes';
import { markAllSeen } from './notificationActions';

export const NOTIFICATIONS = 0;
const ARTICLES = 1;

export type FeedScreenProps = NativeStackScreenProps<RouteParams, 'TabFeeds' | 'NotificationAdvocate'>;

/** Which of the two pages is shown. Whoever opens the screen may ask for one; notifications count as seen once shown. */
export function useFeedPages({ route, navigation }: FeedScreenProps) {
  const { goArticle, goNotification } = route.params ?? {};
  const wanted = goNotification ? NOTIFICATIONS : goArticle ? ARTICLES : undefined;
  const [firstPage] = useState(wanted ?? NOTIFICATIONS);
  const [page, setPage] = useState(firstPage);
  const tabs = useRef<SwipeTabsHandle>(null);
  const isFocused = useIsFocused();

  const see = useEffectEvent(() => {
    if (wanted !== ARTICLES) markAllSeen();
  });
  // One that arrives while the list is open has been seen, too
  const latest = useNotifications().rows[0]?.id;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each latest one is seen
  useEffect(() => {
    if (isFocused && page === NOTIFICATIONS) see();
  }, [isFocused, page, latest]);

  const goToWanted = useEffectEvent(() => {
    if (wanted === undefined) return;
    tabs.current?.goToPage(wanted);
    // Used up: the next return to the screen finds the page that the user left
    navigation.setParams({ goArticle: undefined, goNotification: undefined });
  });
  useEffect(() => {
    if (isFocused && wanted !== undefined) goToWanted();
  }, [isFocused, wanted]);

  return { tabs, page, setPage, firstPage };
}
