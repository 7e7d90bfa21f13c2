import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import SectionTitle from '../../../components/titles/SectionTitle';
import { useTemplate } from '../../../core/reports/useTemplate';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

/** A longer list than this is cut until somebody wants all of it. */
const SHORT = 1200;

/** Which genes a report is about. */
export default function AnalyzedGenes({ content }: { content: { LIST_GENE?: string } | undefined }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { text } = useTemplate(content);
  const [isWhole, setWhole] = useState(false);
  if (!content) return null;
  const { LIST_GENE: genes = '' } = content;
  const isCut = genes.length > SHORT && !isWhole;
  return (
    <View>
      <SectionTitle place="report" title={t('test_report.genes_analyzed_2')} />
      <Text style={[Fonts.text16, styles.summary]}>{text('SUMMARY_TEXT_')}</Text>
      <Text nOfLines={isCut ? 13 : undefined} style={[Fonts.text14, Fonts.textDimGray, styles.genes]}>
        {genes}
      </Text>
      {isCut && (
        <Touchable style={styles.link} onPress={() => setWhole(true)} testID="all-genes">
          <Text style={[Fonts.text16Semi, { color: Colors.janitor }]}>{t('test_report.see_more')}</Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { lineHeight: scale(24) },
  genes: { marginTop: scale(8) },
  link: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: scale(44) },
});
