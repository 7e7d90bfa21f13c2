import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import EmptyState from '../../../components/loading/EmptyState';
import Loaded from '../../../components/loading/Loaded';
import Page from '../../../components/page/Page';
import { useEarningsAccess } from '../../../core/advocate/access';
import { useEarningMonths, useOwnId } from '../../../core/advocate/loads';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import type { RouteParams } from '../../../core/navigation/routes';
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
  const ownId = useOwnId();
  const earnings = useEarningMonths(route.params?.advocate?.id ?? ownId);

  return (
    <Page
      toEdge
      title={t(seesEarnings ? 'affiliate.earnings' : 'affiliate.revenue')}
      ground={Colors.azure}
      contentStyle={styles.content}
      onRefresh={earnings.refresh}
      refreshing={earnings.isRefreshing}
    >
      <Loaded page={earnings}>
        {(months) =>
          months.length === 0 ? (
            <EmptyState text={t('affiliate.no_order')} />
          ) : (
            latestMonths(months).map((month) => {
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
            })
          )
        }
      </Loaded>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: scale(16) },
  card: { marginBottom: scale(16), paddingHorizontal: scale(16) },
  detail: { marginTop: scale(10) },
});
