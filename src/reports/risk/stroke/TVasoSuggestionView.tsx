/*
 * Shows the template's SUGGESTION as a card: a chip, a title and an inner panel whose button opens
 * the self-test. The texts come from SUGGESTION alone, but the button passes the whole template
 * on, because StrokeRiskScoreCardScreen reads its questions and results from the top level and
 * only its title and introduction from SUGGESTION. Without a SUGGESTION nothing is drawn.
 */
import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import Picture from '../../../components/pictures/Picture';
import { NavigationHelper } from '../../../core/navigation/NavigationHelper';
import { useTemplate } from '../../../core/reports/useTemplate';
import { assetAddress } from '../../../foundation/assetAddress';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import StrokeCard from './StrokeCard';

/** Leads to the self-test on habits. */
export default function TVasoSuggestionView({ staticContent }: { staticContent: { SUGGESTION?: object } }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  // Bound to SUGGESTION, so the prefixes below are looked up inside it and not in the template
  // around it. It runs before the check that follows, since a hook may not be skipped, and so has
  // to take undefined.
  const { text } = useTemplate(staticContent.SUGGESTION);
  // A template without this part is a normal case: the prop is optional, and the report page
  // mounts this view whenever there is a template at all.
  if (!staticContent.SUGGESTION) return null;
  // The card gets no title because the chip takes the place of one.
  return (
    <StrokeCard>
      <View style={styles.chip}>
        <Picture source={assetAddress('risk-core-report', 'ic_suggestion')} style={styles.sign} contentFit="contain" />
        <Text style={[Fonts.text20Semi, styles.words]}>{t('test_report.suggestion')}</Text>
      </View>
      <Text style={[Fonts.text16Semi, styles.words]}>{text('TITLE_')}</Text>
      <View style={styles.card}>
        <Picture
          source={assetAddress('risk-core-report', 'national_stroke_association')}
          style={styles.source}
          contentFit="contain"
        />
        <Text style={[Fonts.text16Semi, styles.words]}>{text('TITLE_CARD_RISK_CORE_')}</Text>
        <Text style={[Fonts.text16, Fonts.textCenter, styles.words, styles.text]}>
          {text('CONTENT_CARD_RISK_CORE_')}
        </Text>
        <Touchable
          style={styles.button}
          onPress={() => NavigationHelper.navigate('StrokeRiskScoreCardScreen', { staticContent })}
          testID="take-the-test"
        >
          <Text style={[Fonts.text16Semi, { color: Colors.lightBlue }]}>{t('test_report.take_the_test')}</Text>
        </Touchable>
      </View>
    </StrokeCard>
  );
}

/**
 * The chip is held to the start of the row so that its background is only as wide as the icon and
 * words. The button does the opposite: the panel centres its children, and stretching makes the
 * button as wide as the panel allows.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: scale(8),
    marginBottom: scale(16),
    paddingVertical: scale(6),
    paddingHorizontal: scale(12),
    borderRadius: scale(12),
    backgroundColor: Colors.alabaster,
  },
  sign: { width: scale(36), height: scale(36) },
  words: { color: Colors.rhino1 },
  card: {
    alignItems: 'center',
    marginTop: scale(16),
    padding: scale(16),
    borderRadius: scale(8),
    backgroundColor: Colors.paleTurquoise,
  },
  source: { width: scale(132.5), height: scale(62), marginBottom: scale(12) },
  text: { marginTop: scale(8), lineHeight: scale(24) },
  button: {
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: scale(45),
    marginTop: scale(16),
    borderRadius: scale(5),
    backgroundColor: Colors.white,
  },
});
