/*
 * Shows what a child of a certain age should eat, as one row for each nutrient with its picture,
 * intake and source. The choice of the guideline is kept apart from the drawing: guidelineFor
 * picks it by age, and a caller draws the component only if there is one.
 */
import { StyleSheet, View } from 'react-native';
import Text from '../../../components/elements/Text';
import Picture from '../../../components/pictures/Picture';
import type { NutritionGuideline, TestReport } from '../../../core/reports/records';
import { assetAddress } from '../../../foundation/assetAddress';
import { arrayFormat } from '../../../foundation/formats/lists';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import { ageBand } from './ageBand';
import BabySection from './BabySection';
import { babySection, babySummary } from './babyParts';

/**
 * Sets the order of the rows. Each word is both the guideline_detail_id to look for and the end of
 * a picture's name, as in Nutrition_Fat, so it can't be reworded for display.
 */
const nutrients = ['Carb', 'Fat', 'Protein'];

/** The guideline for a child's age; nothing for babies who only need milk. */
export function guidelineFor(report: TestReport, now: Date): NutritionGuideline | undefined {
  // The age is taken at the given now. Without a band, or with a band that no guideline has as its
  // id, the result is undefined and the caller leaves the whole part out.
  const band = ageBand(report.customer?.dob, now);
  const guidelines = arrayFormat(babySummary(babySection(report)).nutrition_guidelines);
  return band ? guidelines.find(({ guideline_id: id }) => id === band) : undefined;
}

/** How much of what a child of this age needs, and where it is in. */
export default function BabyNutritionGuideline({ guideline }: { guideline: NutritionGuideline }) {
  const { t, tServer } = useTexts();
  const { Fonts } = useTheme();
  const items = arrayFormat(guideline.nutrition_guideline_items);
  return (
    <BabySection title={t('nestling.baby_nutrition_guideline')}>
      <Text style={[Fonts.text14, Fonts.textDimGray, styles.age]}>{tServer(`nestling.${guideline.guideline_id}`)}</Text>
      {nutrients.map((nutrient) => {
        const item = items.find(({ guideline_detail_id: id }) => id === nutrient);
        // A guideline may lack a nutrient; its row is then left out and the others keep their
        // order.
        if (!item) return null;
        // Getting the key itself back counts as having no translation. For an item named Fat the
        // key is nestling.Fat, and if that comes back, the row shows Fat.
        const key = `nestling.${item.name}`;
        const name = tServer(key);
        return (
          <View key={nutrient} style={styles.row}>
            <Picture
              source={assetAddress('phenotype-overview', `Nutrition_${nutrient}`)}
              style={styles.picture}
              contentFit="cover"
            />
            <View style={styles.words}>
              <Text style={Fonts.text14Semi}>{name === key ? item.name : name}</Text>
              {item.intake && (
                <Text style={Fonts.text12}>
                  {t('nestling.adequate_intake')} <Text style={Fonts.text12Semi}>{item.intake}</Text>
                </Text>
              )}
              {item.source && (
                <Text style={Fonts.text12}>
                  {t('nestling.source')} <Text style={Fonts.text12Semi}>{item.source}</Text>
                </Text>
              )}
            </View>
          </View>
        );
      })}
    </BabySection>
  );
}

/**
 * The negative margin draws the age up to the title: BabySection leaves scale(16) below it, and
 * taking off scale(12) leaves about scale(4).
 */
const styles = StyleSheet.create({
  age: { marginTop: -scale(12), marginBottom: scale(12) },
  row: {
    flexDirection: 'row',
    marginBottom: scale(8),
    padding: scale(8),
    borderRadius: scale(4),
    backgroundColor: Colors.brilliantWhite,
  },
  picture: { width: scale(100), height: scale(72.2), borderRadius: scale(4) },
  words: { flex: 1, marginLeft: scale(8) },
});
