/*
 * Shows the hereditary side of a cancer below the title and introduction that `CancerPage` draws
 * from the same route content. The children follow in a fixed order: heading, picture, template
 * text and the mutation list.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Image, StyleSheet } from 'react-native';
import Text from '../../../components/elements/Text';
import type { RouteParams } from '../../../core/navigation/routes';
import { useTemplate } from '../../../core/reports/useTemplate';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Images } from '../../../foundation/theme/Images';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import CancerPage from './CancerPage';

/** What a cancer is, and how much of it is inherited. */
export default function AboutCancerScreen({ route }: NativeStackScreenProps<RouteParams, 'AboutCancerScreen'>) {
  // The annotation names the one field read directly. `LIST_MUTATION` is shown as it comes, while
  // the explanation goes through `text`.
  const content: { LIST_MUTATION?: string } = route.params.content;
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { text } = useTemplate(content);
  return (
    <CancerPage content={content}>
      <Text role="heading" aria-level={2} style={[Fonts.text22Bold, styles.heading]}>
        {t('canner_report.genetic_factor')}
      </Text>
      <Image source={Images.Genetic_Factor} style={styles.picture} resizeMode="contain" alt="" />
      <Text style={[Fonts.text16, styles.text]}>{text('GENETIC_FACTOR_')}</Text>
      <Text style={[Fonts.text16Bold, styles.text]}>{content.LIST_MUTATION}</Text>
    </CancerPage>
  );
}

/**
 * With `height` undefined the picture takes its height from its width: 338 wide gives 220 high,
 * 169 wide gives 110.
 */
const styles = StyleSheet.create({
  heading: { marginTop: scale(40), marginBottom: scale(12) },
  picture: { width: '100%', height: undefined, aspectRatio: 338 / 220 },
  text: { marginTop: scale(12), lineHeight: scale(24) },
});
