import { useLanguage } from '../../foundation/texts/perLanguage';
import type { NotificationRecord } from '../account/records';
import { usePagedList } from '../request/usePagedList';
import { getNotifications } from './endpoints';

/** What the service tells this user, in the language of the request. Each mode has its own. */
export const useNotifications = () =>
  usePagedList<NotificationRecord>(getNotifications, undefined, {
    key: ['notifications', useLanguage()],
    isStored: true,
  });
