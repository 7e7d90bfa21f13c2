import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import { MISSING_TEXT } from '../../../foundation/formats/missing';
import { useTexts } from '../../../foundation/texts/useTexts';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import FoldingSection from './FoldingSection';

type Fact = [label: string, value: string | number | null | undefined];

/** What is known of somebody; what isn't keeps its place. */
export default function PersonFacts({ facts }: { facts: readonly Fact[] }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  return (
    <FoldingSection title={t('personal_information')} testID="person-facts">
      <View style={styles.facts}>
        {facts.map(([label, value]) => (
          <View key={label} style={styles.fact}>
            <Text style={Fonts.text14Semi}>{label}</Text>
            <Text style={[Fonts.text14, Fonts.textDimGray, styles.value]}>
              {value || value === 0 ? value : MISSING_TEXT}
            </Text>
          </View>
        ))}
      </View>
    </FoldingSection>
  );
}

const styles = StyleSheet.create({
  facts: { paddingHorizontal: percentOfWidth(5), paddingBottom: scale(8) },
  fact: { marginTop: scale(4), marginBottom: scale(12) },
  value: { minHeight: scale(22), lineHeight: scale(22) },
});
