import PagedList from '../../components/lists/PagedList';
import EmptyState from '../../components/loading/EmptyState';
import NotificationItem from '../../components/rows/NotificationItem';
import NotiPlaceholder from '../../components/skeletons/NotiPlaceholder';
import { useNow } from '../../components/useNow';
import { useNotifications } from '../../core/content/loads';
import { useTexts } from '../../foundation/texts/useTexts';
import { Images } from '../../foundation/theme/Images';
import { openNotification } from './notificationActions';

const PLACEHOLDERS = [0, 1, 2, 3, 4];

export default function NotificationsPage() {
  const { t } = useTexts();
  const list = useNotifications();
  const now = useNow(list.rows[0]);
  return (
    <PagedList
      list={list}
      extraData={now}
      keyOf={({ id }) => id}
      renderRow={(item, index) => (
        <NotificationItem item={item} index={index} onClickItem={openNotification} now={now} />
      )}
      empty={<EmptyState drawing={Images.IC_NOTIFY_EMPTY} text={t('notificationsDes')} />}
      loading={PLACEHOLDERS.map((place) => <NotiPlaceholder key={place} />)}
      lines
      toEdge
      testID="notifications"
    />
  );
}
