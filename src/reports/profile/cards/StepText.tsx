import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import type { TestReport } from '../../../core/reports/records';
import { useFormats } from '../../../foundation/formats/useFormats';
import { useTexts } from '../../../foundation/texts/useTexts';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import { daysToPublication, isWaitingForSample } from './sampleProgress';

/** Where a sample is, and how long its report takes. */
export default function StepText({ item }: { item: TestReport }) {
  const { t } = useTexts();
  const { pluralizeString } = useFormats();
  const { Fonts } = useTheme();
  const { code, name } = item.gene_test?.current_external_state ?? {};
  const days = daysToPublication(item);
  const rest =
    days === undefined
      ? ''
      : pluralizeString(days, 'homepage.day_until_publication', 'homepage.days_until_publication');

  return (
    <View style={styles.text}>
      <Text nOfLines={2} style={[Fonts.text14, Fonts.textBlue, Fonts.textRight]}>
        {name}
      </Text>
      <Text nOfLines={2} style={[Fonts.text12Semi, Fonts.textgreenApple, Fonts.textRight]}>
        {isWaitingForSample(code) ? t('homepage.waiting_for_sample') : rest}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ text: { flexShrink: 1, alignItems: 'flex-end', marginRight: scale(10) } });
