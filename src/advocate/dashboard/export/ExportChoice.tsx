import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Button from '../../../components/elements/Button';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { leadDefinitionGroup } from '../../../foundation/constants/leads';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors, themeColors } from '../../../foundation/theme/Colors';
import { Dimens } from '../../../foundation/theme/Dimens';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import CalendarListComponent from '../periods/CalendarListComponent';
import MonthPicker from '../periods/MonthPicker';
import { daysSoFar, type Range } from '../periods/ranges';
import { type Period, PRESETS, periodOfDays, periodOfMonths, periodOfPreset } from './exportPeriods';
import SegmentedTabBar from './SegmentedTabBar';

interface Props {
  tab: number;
  setTab: (tab: number) => void;
  group?: string;
  onExport: (period: Period) => void;
}

const events = AnalyticTracking.advocate;
const MONTHS = 0;

/** The period that is sent. It begins anew with each opening of the sheet, and so does today. */
export default function ExportChoice({ tab, setTab, group, onExport }: Props) {
  const { t } = useTexts();
  const { Common, Fonts } = useTheme();
  const [days, setDays] = useState<Range>(() => daysSoFar(dayjs()));
  // Either a ready choice or months of one's own
  const [preset, setPreset] = useState<number>();
  const [months, setMonths] = useState<Range>([]);
  const isSingle = group === leadDefinitionGroup.RIVORUV;
  const isOfMonths = tab === MONTHS;

  const choosePreset = (count: number) => {
    setPreset(count);
    setMonths([]);
  };
  const chooseMonths = (range: Range) => {
    setPreset(undefined);
    setMonths(range);
  };
  const clear = () => (isOfMonths ? chooseMonths([]) : setDays([]));

  const now = dayjs();
  const ofMonths = preset === undefined ? periodOfMonths(months, now) : periodOfPreset(preset, now);
  const period = isOfMonths ? ofMonths : periodOfDays(days);

  return (
    <View>
      <View style={[Common.marginContent, styles.tabs]}>
        <SegmentedTabBar tabs={[t('month'), t('day1')]} activeTab={tab} goToPage={setTab} />
      </View>
      {isOfMonths ? (
        <>
          {!isSingle && (
            <View style={[Common.marginContent, styles.presets]}>
              {PRESETS.map((count) => {
                const isChosen = count === preset;
                return (
                  <Touchable
                    key={count}
                    style={[styles.preset, isChosen && styles.chosen]}
                    onPress={() => choosePreset(count)}
                    accessibilityRole="radio"
                    aria-checked={isChosen}
                    eventName={events.SELECT_MONTH_EXPORT}
                    eventParams={{ first: periodOfPreset(count, now).start_date }}
                    testID={`preset-${count}`}
                  >
                    <Text style={[Fonts.text14Semi, isChosen ? Fonts.textWhite : styles.presetText]}>
                      {count === 1 ? t('affiliate.this_month') : t('affiliate.last_n_months', { value: count })}
                    </Text>
                  </Touchable>
                );
              })}
            </View>
          )}
          <View style={styles.line} />
          <MonthPicker value={months} onChange={chooseMonths} isSingle={isSingle} />
        </>
      ) : (
        <CalendarListComponent value={days} onChange={setDays} />
      )}
      <View style={styles.footer}>
        <Touchable style={styles.clear} onPress={clear} testID="clear-period">
          <Text style={[Fonts.text16, Fonts.textUnderline]}>{t('affiliate.clear')}</Text>
        </Touchable>
        <Button
          title={t('affiliate.export')}
          disabled={!period}
          onPress={() => period && onExport(period)}
          eventName={events.EXPORT_ADVOCATE_DATA}
          eventParams={isOfMonths ? undefined : { ...period }}
          style={styles.export}
          testID="calendar_list_button_export"
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: { marginTop: -scale(12), marginBottom: scale(20) },
  presets: { gap: scale(15), marginBottom: scale(20) },
  preset: {
    alignItems: 'center',
    justifyContent: 'center',
    height: scale(40),
    borderWidth: 1,
    borderRadius: 5,
    borderColor: Colors.lightBlue,
  },
  chosen: { backgroundColor: Colors.lightBlue },
  presetText: { color: themeColors.janitor },
  line: { height: 1, backgroundColor: Colors.whisperGrey },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: scale(12),
    marginHorizontal: percentOfWidth(5),
    paddingBottom: Dimens.tabBarPaddingBottom || scale(40),
  },
  clear: { justifyContent: 'center', minWidth: scale(44), height: scale(40) },
  export: { width: percentOfWidth(50), minHeight: scale(40) },
});
