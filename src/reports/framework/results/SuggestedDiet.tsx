/*
 * Shows a diet plan in a dialog: an introduction with the foods to include, then those to avoid.
 * Both lists are drawn by `Foods`. Whether the dialog is open is held by the caller, who has to
 * react to `onClose`.
 */
import { StyleSheet, View } from 'react-native';
import Dialog from '../../../components/dialog/Dialog';
import Text from '../../../components/elements/Text';
import type { TestSection } from '../../../core/reports/records';
import { Values } from '../../../foundation/constants/reports';
import { arrayFormat } from '../../../foundation/formats/lists';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';

/**
 * Taken from the section's own field, so it follows the record. A section may lack a plan, and the
 * caller has to check that before drawing this.
 */
type DietPlan = NonNullable<TestSection['diet_plan']>;

interface Props {
  plan: DietPlan;
  isOpen: boolean;
  onClose: () => void;
  /** The product code: some plans are for children. */
  product?: number;
}

/**
 * Serves both lists, though its type is named after the foods to include. Name and details are
 * joined only where present, so a food without details has no colon at its end. A missing list
 * draws nothing.
 */
function Foods({ foods }: { foods: DietPlan['FOODS_TO_INCLUDE'] }) {
  const { Fonts } = useTheme();
  return arrayFormat(foods?.LISTING).map(({ NAME, DETAILS }, index) => (
    <View key={index} style={styles.food}>
      <View style={styles.dot} />
      <Text style={[Fonts.text16, styles.text]}>{[NAME, DETAILS].filter(Boolean).join(': ')}</Text>
    </View>
  ));
}

/** What a diet is made of, and what it leaves out. */
export default function SuggestedDiet({ plan, isOpen, onClose, product }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  // Only `V_NUTRI` has the general wording; any other product, or none, gets the one for children.
  const base = product === Values.V_NUTRI ? 'diet_around_these_food' : 'child_diet_around_these_food';
  return (
    <Dialog title={t('suggested_diet_plan')} isForm isOpen={isOpen} onClose={onClose} testID="diet">
      <Text style={[Fonts.text16, Fonts.textDavyGrey]}>{t(base)}</Text>
      <Foods foods={plan.FOODS_TO_INCLUDE} />
      <Text style={[Fonts.text16, Fonts.textDavyGrey, styles.avoid]}>{t('suggested_diet_plan_avoid')}</Text>
      <Foods foods={plan.FOODS_TO_AVOID} />
    </Dialog>
  );
}

/**
 * A margin of 8 above a dot of 8 leaves 8 below it in a line of 24, which centres the dot on the
 * first line even when the text wraps.
 */
const styles = StyleSheet.create({
  food: { flexDirection: 'row', marginTop: scale(12) },
  dot: {
    width: scale(8),
    height: scale(8),
    marginTop: scale(8),
    borderRadius: scale(4),
    backgroundColor: Colors.textBlack,
  },
  text: { flex: 1, marginLeft: scale(10), lineHeight: scale(24) },
  avoid: { marginTop: scale(24) },
});
