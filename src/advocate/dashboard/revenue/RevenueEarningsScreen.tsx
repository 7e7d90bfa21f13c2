import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import PagedList from '../../../components/lists/PagedList';
import Loaded from '../../../components/loading/Loaded';
import { titleSize } from '../../../components/navBar/titleRoom';
import { useWindowTitle } from '../../../components/navBar/useWindowTitle';
import Page from '../../../components/page/Page';
import type { SheetHandle } from '../../../components/sheet/SheetProps';
import { Line } from '../../../components/skeletons/blocks';
import { useEarningsAccess, useLeadGroup } from '../../../core/advocate/access';
import type { Branch, RevenueRow, ShownAdvocate } from '../../../core/advocate/records';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import type { RouteParams } from '../../../core/navigation/routes';
import { useAppSelector } from '../../../core/store/hooks';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import ModalExportAdvocateData from '../export/ModalExportAdvocateData';
import ExportButton from '../figures/ExportButton';
import FiguresLoading from '../leadStages/FiguresLoading';
import ModalHierarchy from '../organisation/ModalHierarchy';
import RevenueBranchComponent from '../revenueBox/RevenueBranchComponent';
import { type Kind, ORDERS, rowId } from './breakdown';
import RevenueFilters from './RevenueFilters';
import RevenueRowItem from './RevenueRowItem';
import { useRevenue } from './useRevenue';

type Props = NativeStackScreenProps<RouteParams, 'RevenueEarningsScreen'>;

function useCaption(kind: Kind, rows: readonly RevenueRow[]): string {
  const { t } = useTexts();
  const count = rows.length;
  if (kind === 'leads') return `${count} ${t(count === 1 ? 'affiliate.one_lead' : 'affiliate.leads')}`;
  if (kind === 'advocates') return `${count} ${t(count === 1 ? 'affiliate.advocate' : 'affiliate.advocates')}`;
  const name = rows[0]?.branch?.type?.name;
  return name ? `${name} (${count})` : `(${count})`;
}

/** Revenue, earnings and orders of a branch or an advocate, and where they came from: each row leads deeper. */
export default function RevenueEarningsScreen({ route }: Props) {
  const { managed_branch: entity, is_advocate: isAdvocate = false, editLead = false } = route.params;
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const revenue = useRevenue(route.params);
  const seesEarnings = useEarningsAccess();
  const canExport = useAppSelector(({ userprofile }) => userprofile.userprofile.can_export_report);
  const branchGroup = useLeadGroup('branch');
  const isSupporter = useAppSelector(({ advocate }) => advocate.affiliate.geneLeadMode);
  const exportSheet = useRef<SheetHandle>(null);
  const [isTreeOpen, setTreeOpen] = useState(false);
  const { rows } = revenue;
  const caption = useCaption(revenue.kind, rows.rows);
  useWindowTitle(entity.name);

  const openRow = (row: RevenueRow) => {
    if (isAdvocate) NavigationHelper.navigate('LeadDetailScreen', { leadDetail: row.lead, notEdit: !editLead });
    else if (row.advocate) NavigationHelper.navigate('AdvocateDashBoardScreen', { advocate: row.advocate });
    else if (row.branch) NavigationHelper.push('RevenueEarningsScreen', { managed_branch: row.branch });
  };

  const ownGroup = (entity as Branch).organization?.lead_definition_type_group;
  const group = isAdvocate
    ? (entity as ShownAdvocate).lead_definition_group_code
    : (!isSupporter && ownGroup) || branchGroup;

  const name = (
    <Text
      role="heading"
      aria-level={1}
      nOfLines={1}
      style={[Fonts.text18Semi, styles.name, { fontSize: titleSize(entity.name ?? '', NAME) }]}
    >
      {entity.name}
    </Text>
  );

  return (
    <Page
      hasList
      bar={{
        titleTextView: styles.title,
        rightItemComponent: () => (
          <>
            {canExport && (
              <ExportButton
                onPress={() => exportSheet.current?.open()}
                eventName={AnalyticTracking.advocate.SHOW_MODAL_EXPORT_CORPORATE}
                testID="export-revenue"
              />
            )}
            {entity.created_at && (
              <Touchable
                style={styles.info}
                onPress={() => NavigationHelper.navigate('AdvocateDetailScreen', { advocate: entity, is_branch: true })}
                accessibilityLabel={t('affiliate.details')}
                testID="branch-details"
              >
                <Image
                  source={Images.IC_INFO}
                  tintColor={Colors.black}
                  style={styles.icon}
                  resizeMode="contain"
                  alt=""
                />
              </Touchable>
            )}
          </>
        ),
        children: isAdvocate ? (
          name
        ) : (
          <Touchable style={styles.tree} onPress={() => setTreeOpen(true)} testID="open-hierarchy">
            {name}
            <Image source={Images.IC_DROPDOWN} style={styles.arrow} resizeMode="contain" alt="" />
          </Touchable>
        ),
      }}
    >
      <PagedList
        toEdge
        list={rows}
        keyOf={rowId}
        extraData={revenue.tab}
        renderRow={(row) => <RevenueRowItem row={row} showsOrders={revenue.tab === ORDERS} onPress={openRow} />}
        lines={styles.line}
        loading={
          <View style={styles.loading}>
            <Line height={scale(20)} />
            <Line height={scale(20)} />
            <Line height={scale(20)} />
          </View>
        }
        header={
          <>
            <Loaded page={revenue.chart} loading={<FiguresLoading />}>
              {(chart) => (
                <RevenueBranchComponent
                  organization_statistic={chart.chart_data}
                  dataChart={chart}
                  lowerGradeData={revenue.lowerGrade}
                  is_leaf={revenue.isLeaf}
                  allow_member_access_earning={seesEarnings}
                />
              )}
            </Loaded>
            <View style={styles.controls}>
              <RevenueFilters {...revenue} />
              {!rows.hasFailed && !rows.isLoading && (
                <View style={styles.caption}>
                  <Text style={[Fonts.text14Semi, styles.count]}>{caption}</Text>
                  <Text style={[Fonts.text14, Fonts.textDimGray, styles.column]}>
                    {t(revenue.tab === ORDERS ? 'affiliate.Order' : 'affiliate.total_revenue')}
                  </Text>
                </View>
              )}
            </View>
          </>
        }
        testID="revenue"
      />
      <ModalHierarchy modalHierarchy={isTreeOpen} closeModal={() => setTreeOpen(false)} tree={revenue.tree} />
      <ModalExportAdvocateData refExport={exportSheet} id={entity.id} isBranch={!isAdvocate} group_code={group} />
    </Page>
  );
}

/** Between the arrow and what stands at the right. */
const NAME = percentOfWidth(50);

const styles = StyleSheet.create({
  line: { marginHorizontal: percentOfWidth(5) },
  title: { left: percentOfWidth(14), width: percentOfWidth(58) },
  name: { maxWidth: NAME, flexShrink: 1 },
  tree: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', minHeight: scale(44) },
  arrow: { width: 11, height: 7, marginLeft: scale(8) },
  info: { width: scale(40), height: scale(44), alignItems: 'flex-end', justifyContent: 'center' },
  icon: { width: scale(20), height: scale(20) },
  controls: {
    marginTop: scale(20),
    paddingTop: scale(20),
    paddingHorizontal: percentOfWidth(5),
    borderTopWidth: 10,
    borderTopColor: Colors.azure,
  },
  caption: { flexDirection: 'row', alignItems: 'center', marginTop: scale(20) },
  count: { flex: 1 },
  column: { marginRight: scale(24) },
  loading: { marginTop: scale(24), paddingHorizontal: percentOfWidth(5) },
});
