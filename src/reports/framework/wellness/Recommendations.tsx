import { useState } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import PieChart from '../../../components/charts/PieChart';
import Card from '../../../components/elements/Card';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import Picture from '../../../components/pictures/Picture';
import type { TestReport } from '../../../core/reports/records';
import { knownValue } from '../../../core/reports/values';
import { Values } from '../../../foundation/constants/reports';
import { arrayFormat } from '../../../foundation/formats/lists';
import { MISSING_TEXT } from '../../../foundation/formats/missing';
import type { TextKey } from '../../../foundation/texts/keys';
import { useTexts } from '../../../foundation/texts/useTexts';
import { Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { percentOfWidth, scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import SuggestedDiet from '../results/SuggestedDiet';

const nutrients: readonly [colour: string, name: TextKey][] = [
  ['#f49696', 'test_report.fat'],
  ['#bfc6af', 'test_report.carbohydrate'],
  ['#a0c1f5', 'test_report.protein'],
];

/** How energy is best shared between fat, starch and protein. */
function EnergyShares({ shares, size }: { shares: readonly unknown[]; size: number }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const rows = nutrients.map(([colour, name], index) => {
    const share = knownValue(shares[index]);
    return { colour, name: t(name), value: share, text: share === undefined ? MISSING_TEXT : `${share}%` };
  });
  return (
    <View style={styles.energy}>
      {/* Without one of them the others would fill the ring */}
      {rows.every(({ value }) => value !== undefined) && (
        <View style={styles.ring}>
          <PieChart
            size={{ width: size, height: size }}
            label={rows.map(({ name, text }) => `${name} ${text}`).join(', ')}
            data={rows.map(({ colour, value = 0 }) => ({ value, startColor: colour, endColor: colour }))}
          />
        </View>
      )}
      <View style={styles.legend}>
        {rows.map(({ colour, name, text }) => (
          <View key={name} style={styles.nutrient}>
            <View style={[styles.swatch, { backgroundColor: colour }]} />
            <Text style={[Fonts.text14, styles.name]}>{name}</Text>
            <Text style={Fonts.text14Semi}>{text}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const [ENDURANCE, POWER] = [1, 2];

const fitness = (type: number | undefined): ImageSourcePropType => {
  if (type === ENDURANCE) return Images.F_ENDURANCE_EN;
  return type === POWER ? Images.F_POWER_EN : Images.F_EQUAL_EN;
};

const withDiet: readonly (number | undefined)[] = [Values.V_NUTRI, Values.V_K_NUTRI];

/** What a report recommends as a whole: how to eat, and how to move. */
export default function Recommendations({ report, isCombined }: { report: TestReport; isCombined?: boolean }) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const [isDietOpen, openDiet] = useState(false);
  const { nutrition_recommendation: food, fitness_recommendation: movement, test_sections: sections } = report;
  const product = report.service?.score_mapper_id;
  const hasDiet = withDiet.includes(product) && !isCombined;
  const plan = hasDiet ? sections?.[0]?.diet_plan : undefined;
  const shares = arrayFormat(food?.data);

  return (
    <Card>
      {plan && (
        <>
          {plan.DIET_NAME && (
            <Text style={Fonts.text18}>
              {t(product === Values.V_K_NUTRI ? 'your_child_suitable' : 'you_suitable')}
              <Text style={Fonts.text18Bold}>{plan.DIET_NAME}</Text>.
            </Text>
          )}
          <Text style={[Fonts.text16, Fonts.textDavyGrey, styles.overview]}>{plan.OVERVIEW}</Text>
          <Touchable style={styles.link} onPress={() => openDiet(true)}>
            <Text style={[Fonts.text16Semi, { color: Colors.cyanBlue }]}>{t('view_suggested_diet')}</Text>
          </Touchable>
          <SuggestedDiet plan={plan} product={product} isOpen={isDietOpen} onClose={() => openDiet(false)} />
        </>
      )}
      {shares.length > 0 && (
        <>
          <EnergyShares shares={shares} size={percentOfWidth(isCombined ? 50 : 54.6)} />
          {!hasDiet && <Text style={[Fonts.text16Semi, Fonts.textCenter, styles.title]}>{food?.title}</Text>}
        </>
      )}
      {shares.length > 0 && movement?.data !== undefined && <View style={styles.line} />}
      {movement?.data !== undefined && (
        <>
          <Picture source={fitness(movement.data)} style={styles.movement} contentFit="contain" />
          <View style={styles.strengths}>
            <Text style={[movement.data === POWER ? Fonts.text14 : Fonts.text14Semi, styles.strength]}>
              {t('test_report.endurance')}
            </Text>
            <Text style={[movement.data === ENDURANCE ? Fonts.text14 : Fonts.text14Semi, styles.strength]}>
              {t('test_report.power')}
            </Text>
          </View>
          <Text style={[Fonts.text16Semi, Fonts.textCenter, styles.title]}>{movement.title}</Text>
        </>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  overview: { marginTop: scale(8), lineHeight: scale(24) },
  link: { minHeight: scale(44), justifyContent: 'center' },
  energy: { flexDirection: 'row', alignItems: 'center' },
  // The ring's surface is larger than its column: only its blank rim runs over
  ring: { width: '40%', height: percentOfWidth(36), alignItems: 'center', justifyContent: 'center' },
  legend: { flex: 1, marginLeft: scale(16), gap: scale(12) },
  nutrient: { flexDirection: 'row', alignItems: 'center' },
  swatch: { width: 12, height: 12, borderRadius: 3 },
  name: { flex: 1, marginHorizontal: scale(8) },
  movement: { alignSelf: 'center', width: '100%', aspectRatio: 338 / 150 },
  strengths: { flexDirection: 'row' },
  strength: { flex: 1, textAlign: 'center' },
  title: { marginTop: scale(12) },
  line: { height: 1, marginVertical: scale(20), backgroundColor: Colors.whisperGrey },
});
