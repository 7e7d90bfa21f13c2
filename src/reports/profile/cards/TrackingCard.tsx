import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import type { TestReport } from '../../../core/reports/records';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { useFormats } from '../../../foundation/formats/useFormats';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Dimens } from '../../../foundation/theme/Dimens';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import Initial from './Initial';
import StepGraphic from './StepGraphic';
import StepText from './StepText';

interface Props {
  item: TestReport;
  /** Its place in the list. */
  index: number;
  onPress: (item: TestReport) => void;
}

/** A sample on its way, as wide as the screen. */
function TrackingCard({ item, index, onPress }: Props) {
  const { t } = useTexts();
  const { dateFormat } = useFormats();
  const { Common, Fonts } = useTheme();
  const { code, changed_at: changedAt } = item.gene_test?.current_external_state ?? {};

  return (
    <Touchable
      style={[Common.backgroundWhite, styles.card, { width: Dimens.screenWidth + (index === 1 ? scale(8) : 0) }]}
      onPress={() => onPress(item)}
      eventName={AnalyticTracking.report.CLICK_PROFILE_ITEM}
    >
      <View style={styles.left}>
        <Text nOfLines={2} style={Fonts.text16Semi}>
          {item.service?.name}
        </Text>
        <Initial name={item.customer?.name} />
        <Text style={[Fonts.text12, Fonts.textDardGray, Fonts.textUnderline]}>{t('genetic_profiles.view_detail')}</Text>
      </View>
      <View style={styles.right}>
        <StepText item={item} />
        <StepGraphic code={code} />
        {Boolean(changedAt) && (
          <View style={styles.date}>
            <Text style={Fonts.text14Semi}>{dateFormat(changedAt, 'D')}</Text>
            <Text style={[Fonts.text10, Fonts.textDardGray]}>{dateFormat(changedAt, 'MMM').toUpperCase()}</Text>
          </View>
        )}
      </View>
    </Touchable>
  );
}

export default memo(TrackingCard);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: percentOfWidth(5.33),
    paddingVertical: scale(16),
  },
  left: { flexShrink: 1, justifyContent: 'space-between', alignItems: 'flex-start', gap: scale(8) },
  right: { flexDirection: 'row', alignItems: 'center', maxWidth: '65%' },
  date: { width: scale(32), marginLeft: scale(8), alignItems: 'center' },
});
