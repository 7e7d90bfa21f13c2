import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import Page from '../../components/page/Page';
import type { SheetHandle } from '../../components/sheet/SheetProps';
import SwipeTabs from '../../components/tabs/SwipeTabs';
import { useNotifications } from '../../core/content/loads';
import { useAffiliateMode, useAppSelector } from '../../core/store/hooks';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { useTexts } from '../../foundation/texts/useTexts';
import { Images } from '../../foundation/theme/Images';
import { percentOfWidth } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import ArticlesPage from './ArticlesPage';
import MarkAllSheet from './MarkAllSheet';
import NotificationsPage from './NotificationsPage';
import { type FeedScreenProps, NOTIFICATIONS, useFeedPages } from './useFeedPages';

const EVENTS = [AnalyticTracking.CLICK_NOTOFICATIONS_TAB, AnalyticTracking.CLICK_ARTICLES_TAB];

/** What the service tells this user, and beside it what it writes for everybody. */
export default function FeedScreen(props: FeedScreenProps) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { tabs, page, setPage, firstPage } = useFeedPages(props);
  const sheet = useRef<SheetHandle>(null);
  const hasNotifications = useNotifications().rows.length > 0;
  // Advocates come here from a bell, too; supporters and customers have a tab alone
  const isSupporter = useAppSelector(({ advocate }) => advocate.affiliate.geneLeadMode);
  const isTab = !useAffiliateMode() || isSupporter;

  const markAll = {
    key: 'mark-all',
    icon: Images.IC_NOTIFY_MARK_READ,
    label: t('mark_all_as_read'),
    enableTouch: page === NOTIFICATIONS,
    onPress: () => sheet.current?.open(),
  };
  return (
    <Page
      title={t('TabFeeds')}
      bar={{
        hideBackButton: isTab,
        titleStyle: isTab && Fonts.text30Bold,
        titleTextView: isTab && styles.largeTitle,
        rightItems: hasNotifications ? [markAll] : [],
      }}
      hasList
    >
      <SwipeTabs
        ref={tabs}
        initialPage={firstPage}
        onChangePage={setPage}
        eventNames={EVENTS}
        pages={[
          { label: t('notifications'), content: <NotificationsPage /> },
          { label: t('articles'), content: <ArticlesPage /> },
        ]}
      />
      <MarkAllSheet sheet={sheet} />
    </Page>
  );
}

const styles = StyleSheet.create({
  largeTitle: { left: percentOfWidth(5), justifyContent: 'flex-start' },
});
