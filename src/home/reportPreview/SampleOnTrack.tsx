import { StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import TryAgain from '../../components/loading/TryAgain';
import { useSampleSteps } from '../../core/profiles/loads';
import type { TestedPerson } from '../../core/profiles/records';
import type { TestReport } from '../../core/reports/records';
import { useFormats } from '../../foundation/formats/useFormats';
import { useTexts } from '../../foundation/texts/useTexts';
import { percentOfWidth, scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import TrackingSliderComponent from '../../profiles/homeWidgets/TrackingSlider';
import { daysToReport } from './previewRules';

interface Props {
  person: TestedPerson & Pick<TestReport, 'time_until_report_issuance'>;
}

const WAITS_FOR_SAMPLE = 'EXTERNAL_STATE_000';

/** The way of the user's only sample. */
export default function SampleOnTrack({ person }: Props) {
  const { t } = useTexts();
  const { pluralizeString } = useFormats();
  const { Fonts } = useTheme();
  const { content: steps, isLoading, reload } = useSampleSteps(person.gene_test?.id);
  const days = daysToReport(person);
  const isWaiting = person.gene_test?.current_external_state?.code === WAITS_FOR_SAMPLE;

  if (isLoading) return null;
  return (
    <View style={styles.block}>
      <View style={styles.side}>
        <Text style={Fonts.text20}>
          {t('homepage.follow_sample_1')}
          <Text role="heading" aria-level={2} style={Fonts.text20Bold}>
            {person.name}
          </Text>
          {t('homepage.follow_sample_2')}
        </Text>
        {(isWaiting || days !== null) && (
          <Text style={[Fonts.text14, Fonts.textRiskColor]}>
            {days === null || isWaiting
              ? t('homepage.waiting_for_sample')
              : pluralizeString(days, 'homepage.day_report_issuance', 'homepage.days_report_issuance')}
          </Text>
        )}
      </View>
      {/* It opens at the current step, which is known only with the steps */}
      {steps?.length ? (
        <TrackingSliderComponent geneTestFirst={person} trackingData={steps} />
      ) : (
        <TryAgain isPart onPress={reload} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginBottom: scale(20) },
  side: { paddingHorizontal: percentOfWidth(5.33) },
});
