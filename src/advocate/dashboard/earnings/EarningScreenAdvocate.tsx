import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import PageScroll from '../../../components/lists/PageScroll';
import RefreshControl from '../../../components/lists/RefreshControl';
import EmptyState from '../../../components/loading/EmptyState';
import LoadingComponent from '../../../components/loading/LoadingComponent';
import TryAgain from '../../../components/loading/TryAgain';
import NavBar from '../../../components/navBar/NavBar';
import { useEarningsAccess } from '../../../core/advocate/access';
import { getStatistics_AF } from '../../../core/advocate/endpoints';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import type { RouteParams } from '../../../core/navigation/routes';
import { rowsOf } from '../../../core/request/paging';
import { bodyOf } from '../../../core/request/reply';
import { useLoaded } from '../../../core/request/useLoaded';
import { useAppSelector } from '../../../core/store/hooks';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import Bounceable from '../switchMode/Bounceable';
import { latestMonths, monthKey } from './earningRules';
import MonthSum from './MonthSum';

type Props = NativeStackScreenProps<RouteParams, 'EarningScreenAdvocate'>;

/** What the latest two months brought an advocate. */
export default function EarningScreenAdvocate({ route }: Props) {
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  const seesEarnings = useEarningsAccess();
  const ownId = useAppSelector(({ userprofile }) => userprofile.userprofile.affiliator?.id);
  const id = route.params?.advocate?.id ?? ownId;
  const { content, isLoading, hasFailed, isRefreshing, refresh, reload } = useLoaded(id, async () => {
    const body = id === undefined ? undefined : bodyOf(await getStatistics_AF(id));
    return body && rowsOf(body);
  });

  return (
    <View style={styles.page}>
      <NavBar title={t(seesEarnings ? 'affiliate.earnings' : 'affiliate.revenue')} barTintColor={Colors.white} />
      <PageScroll
        style={Common.backgroundAzure}
        contentContainerStyle={styles.content}
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
      >
        {hasFailed && <TryAgain onPress={reload} />}
        {content?.length === 0 && <EmptyState text={t('affiliate.no_order')} />}
        {latestMonths(content ?? []).map((month) => {
          const name = monthKey(month.month);
          return (
            <View key={month.month} style={[Common.advocateDataCard, Common.marginContent, styles.card]}>
              <Text role="heading" aria-level={2} style={Fonts.text24Bold}>
                {name && t(name)}
              </Text>
              <MonthSum month={month} seesEarnings={seesEarnings} />
              <Bounceable
                style={[Common.button.btnAdvocateDataDetail, styles.detail]}
                onPress={() =>
                  NavigationHelper.navigate('EarningDetailScreenAdvocate', {
                    item: month,
                    allow_member_access_earning: seesEarnings,
                  })
                }
                accessibilityLabel={`${t('affiliate.view_detail')}: ${name ? t(name) : ''}`}
                eventName={AnalyticTracking.advocate.CLICK_VIEW_EARNING_DETAIL}
                testID="earning-detail"
              >
                <Text style={Fonts.text14Semi}>{t('affiliate.view_detail')}</Text>
              </Bounceable>
            </View>
          );
        })}
      </PageScroll>
      {isLoading && <LoadingComponent paddingHeader style={Common.backgroundReset} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { paddingTop: scale(16) },
  card: { marginBottom: scale(16), paddingHorizontal: scale(16) },
  detail: { marginTop: scale(10) },
});
