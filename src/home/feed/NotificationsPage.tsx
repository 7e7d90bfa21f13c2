import PagedList from '../../components/lists/PagedList';
import EmptyState from '../../components/loading/EmptyState';
import NotificationItem from '../../components/rows/NotificationItem';
import NotiPlaceholder from '../../components/skeletons/NotiPlaceholder';
import { useNotifications } from '../../core/content/loads';
import { useTexts } from '../../foundation/texts/useTexts';
import { Images } from '../../foundation/theme/Images';
import { openNotification } from './notificationActions';

const PLACEHOLDERS = [0, 1, 2, 3, 4];

export default function NotificationsPage() {
  const { t } = useTexts();
  return (
    <PagedList
      list={useNotifications()}
      keyOf={({ id }) => id}
      renderRow={(item, index) => <NotificationItem item={item} index={index} onClickItem={openNotification} />}
      empty={<EmptyState drawing={Images.IC_NOTIFY_EMPTY} text={t('notificationsDes')} />}
      loading={PLACEHOLDERS.map((place) => <NotiPlaceholder key={place} />)}
      lines
      toEdge
      testID="notifications"
    />
  );
}
