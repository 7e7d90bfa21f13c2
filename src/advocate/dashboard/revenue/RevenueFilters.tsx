import dayjs from 'dayjs';
import { useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import OptionModal, { type Option } from '../../../components/choices/OptionModal';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import SearchField from '../../../components/inputs/SearchField';
import type { SheetHandle } from '../../../components/sheet/SheetProps';
import { useEarningsAccess } from '../../../core/advocate/access';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { useFormats } from '../../../foundation/formats/useFormats';
import { logEvent } from '../../../foundation/logEvent';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import SegmentedTabBar from '../export/SegmentedTabBar';
import { rangeMonths, sortOptions } from './breakdown';
import type { useRevenue } from './useRevenue';

const events = AnalyticTracking.advocate;

interface PickerProps {
  title: string;
  chosen?: string | null;
  onPress: () => void;
  eventName: string;
  testID: string;
}

function Picker({ title, chosen = '', ...press }: PickerProps) {
  const { Fonts } = useTheme();
  return (
    <Touchable style={styles.picker} {...press}>
      <Text nOfLines={1} style={[Fonts.text12, styles.pickerText]}>
        {`${title}: `}
        <Text style={Fonts.text12Semi}>{chosen?.replace('tháng', 'Tháng')}</Text>
      </Text>
      <Image source={Images.IC_DOWN_CHEVRON} style={styles.arrow} resizeMode="contain" alt="" />
    </Touchable>
  );
}

type Props = Pick<
  ReturnType<typeof useRevenue>,
  'tab' | 'setTab' | 'range' | 'setRange' | 'sort' | 'setSort' | 'search' | 'setSearch'
>;

/** Which rows are shown, in which order and with which figure. */
export default function RevenueFilters(props: Props) {
  const { tab, setTab, range, setRange, sort, setSort, search, setSearch } = props;
  const { t } = useTexts();
  const { dateFormat } = useFormats();
  const seesEarnings = useEarningsAccess();
  const sheet = useRef<SheetHandle>(null);
  const [picks, setPicks] = useState<'range' | 'sort'>('range');

  const ranges: Option[] = rangeMonths(dayjs()).map((month, id) => ({
    id,
    name: id === 0 ? t('affiliate.all_time') : id === 1 ? t('affiliate.this_month') : dateFormat(month, 'MMMM, YYYY'),
  }));
  const sorts: Option[] = sortOptions.map(({ id, text }) => ({ id, name: t(text) }));
  const isRange = picks === 'range';

  const open = (what: typeof picks) => {
    setPicks(what);
    sheet.current?.open();
  };
  const choose = (item: Option) => {
    if (isRange) setRange(Number(item.id));
    else setSort(Number(item.id));
    logEvent(isRange ? events.SELECT_DATE_RANGE_REVENUE : events.SELECT_REVENUE_SORT_BY, { item });
    sheet.current?.close();
  };
  const changeTab = (next: number) => {
    if (next === tab) return;
    setTab(next);
    logEvent(next === 0 ? events.SELECT_REVENUE_AND_EARNING : events.SELECT_NUMBER_OF_ORDER);
  };

  return (
    <>
      <SearchField
        value={search}
        onChange={setSearch}
        placeholder={t('affiliate.search_by_name')}
        accessibilityLabel={t('affiliate.search_by_name')}
      />
      <View style={styles.pickers}>
        <Picker
          title={t('affiliate.range')}
          chosen={ranges[range]?.name}
          onPress={() => open('range')}
          eventName={events.SELECT_RANGE_REVENUE}
          testID="pick-range"
        />
        <Picker
          title={t('affiliate.sort')}
          chosen={sorts[sort]?.name}
          onPress={() => open('sort')}
          eventName={events.SELECT_SORT_REVENUE}
          testID="pick-sort"
        />
      </View>
      <SegmentedTabBar
        tabs={[t(seesEarnings ? 'affiliate.revenue_earnings' : 'affiliate.revenue'), t('affiliate.number_of_orders')]}
        activeTab={tab}
        goToPage={changeTab}
      />
      <OptionModal
        refOption={sheet}
        title={t(isRange ? 'affiliate.select_date_range' : 'affiliate.sort_by')}
        listOption={isRange ? ranges : sorts}
        optionSelect={isRange ? ranges[range] : sorts[sort]}
        onSelectOption={choose}
      />
    </>
  );
}

const styles = StyleSheet.create({
  pickers: { flexDirection: 'row', gap: scale(10), marginTop: scale(12) },
  // Each as wide as its words need: a month with its year is longer than an order
  picker: {
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: scale(44),
    paddingHorizontal: scale(10),
    borderWidth: 1,
    borderRadius: scale(8),
    borderColor: Colors.lightGray,
  },
  pickerText: { flexGrow: 1, flexShrink: 1, color: Colors.davyGrey },
  arrow: { width: scale(12), height: scale(12), marginLeft: 4 },
});
