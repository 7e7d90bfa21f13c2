import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import SearchField from '../../../components/inputs/SearchField';
import PagedList from '../../../components/lists/PagedList';
import EmptyState from '../../../components/loading/EmptyState';
import Page from '../../../components/page/Page';
import type { RenderTab } from '../../../components/tabs/ScrollableTab';
import SwipeTabs from '../../../components/tabs/SwipeTabs';
import type { AdvocateOrder } from '../../../core/advocate/records';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import type { RouteParams } from '../../../core/navigation/routes';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { logEvent } from '../../../foundation/logEvent';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import OrderRow from './OrderRow';
import { useOrderLists } from './useOrderLists';

const { SELECT_PENDING_ORDER_TAB, SELECT_DONE_ORDER_TAB } = AnalyticTracking.advocate;
const tabEvents = [SELECT_PENDING_ORDER_TAB, SELECT_DONE_ORDER_TAB];

/** What was ordered for leads, by whether somebody still waits for something. */
export default function OrderManagement({ route }: NativeStackScreenProps<RouteParams, 'OderManagement'>) {
  const { advocate, isBranch } = route.params ?? {};
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const tabs = useOrderLists(route.params);

  const open = (order: AdvocateOrder) =>
    NavigationHelper.navigate('OrderLeadDetail', { idItem: order.id, advocate, isBranch });

  const renderTab: RenderTab = (label, page, isActive, goToPage) => (
    <Touchable
      style={styles.tab}
      onPress={() => {
        goToPage(Number(page));
        // These events go out as they are called
        logEvent(tabEvents[Number(page)] ?? '');
      }}
      accessibilityState={{ selected: isActive }}
      {...{ 'aria-current': isActive && 'page' }}
      testID={`order-tab-${page}`}
    >
      <Text style={isActive ? Fonts.text16Semi : [Fonts.text16, Fonts.textDavyGrey]}>{label}</Text>
      <View style={[styles.bar, isActive && styles.activeBar]} />
    </Touchable>
  );

  const emptyStates = [
    { drawing: Images.ORDER_PENDING_EMPTY, text: t('affiliate.no_pending_order') },
    { drawing: Images.ORDER_COMPLETED_EMPTY, text: t('affiliate.no_completed_order') },
  ];
  return (
    <Page title={t('affiliate.order_managenment')} hasList>
      <SwipeTabs
        renderTab={renderTab}
        pages={tabs.map(({ list, rows, search, setSearch }, page) => {
          const empty = emptyStates[page];
          return {
            label: t(page === 0 ? 'payment_new' : 'order_done'),
            content: (
              <View style={styles.page}>
                <SearchField
                  value={search}
                  onChange={setSearch}
                  autoCorrect={false}
                  style={styles.search}
                  testID={`search-orders-${page}`}
                />
                <PagedList
                  toEdge
                  list={list}
                  rows={rows}
                  keyOf={({ id }) => id}
                  extraData={t}
                  renderRow={(order) => <OrderRow order={order} onPress={open} />}
                  lines={styles.line}
                  empty={empty && <EmptyState {...empty} />}
                  testID={`orders-${page}`}
                />
              </View>
            ),
          };
        })}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 6, minHeight: scale(48) },
  bar: { width: scale(36), height: scale(3), backgroundColor: Colors.white },
  activeBar: { backgroundColor: '#299fff' },
  search: { marginTop: scale(8), marginBottom: scale(4), marginHorizontal: percentOfWidth(5) },
  line: { marginHorizontal: percentOfWidth(5) },
});
