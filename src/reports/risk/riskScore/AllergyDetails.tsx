import { Image, StyleSheet, View } from 'react-native';
import Card from '../../../components/elements/Card';
import Text from '../../../components/elements/Text';
import Touchable from '../../../components/elements/Touchable';
import SectionTitle from '../../../components/titles/SectionTitle';
import type { RiskBreakdown, TestReport } from '../../../core/reports/records';
import { LOCKED_TEXT } from '../../../core/reports/values';
import { variantsOf } from '../../../core/reports/variants';
import { AnalyticTracking } from '../../../foundation/constants/analytics';
import { arrayFormat } from '../../../foundation/formats/lists';
import { useTexts } from '../../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../../foundation/theme/Colors';
import { Images } from '../../../foundation/theme/Images';
import { scale } from '../../../foundation/theme/sizes';
import { useTheme } from '../../../foundation/theme/useTheme';
import type { VariantChoice } from '../variants/useVariantList';
import { riskLevelKey } from './riskRules';

interface Props {
  report: TestReport;
  openVariants: (choice: VariantChoice) => void;
  onPressUnlock: () => void;
}

const UNKNOWN = -9;
const heightOf = ({ risk_level: level }: RiskBreakdown) => level ?? UNKNOWN;

/** How likely each allergy is, the most likely one first. */
export default function AllergyDetails({ report, openVariants, onPressUnlock }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const rows = [...arrayFormat(report.rsc_risk_breakdowns)].sort((one, other) => heightOf(other) - heightOf(one));
  if (!rows.length) return null;

  return (
    <View>
      <SectionTitle place="report" title={t('test_report.details')} />
      <Card style={styles.card}>
        <View style={styles.head}>
          <Text style={[Fonts.text12Semi, Fonts.textDimGray]}>{t('test_report.type')}</Text>
          <Text style={[Fonts.text12Semi, Fonts.textDimGray]}>{t('test_report.risk')}</Text>
        </View>
        {rows.map(({ name = '', score_mapper_id: allergy, risk_level: level }, index) => {
          const levelKey = riskLevelKey(level);
          const isLocked = level === undefined || level === null;
          const hasVariants = !isLocked && variantsOf({ allergy }, report.rsc_detail_items).length > 0;
          const canPress = isLocked || hasVariants;
          const press = () => {
            if (isLocked) onPressUnlock();
            else if (hasVariants) openVariants({ title: name, group: { allergy }, level });
          };
          return (
            <Touchable
              key={index}
              style={styles.row}
              accessible={canPress}
              focusable={canPress}
              onPress={press}
              eventName={AnalyticTracking.report.CLICK_SHOW_MODAL_VARIANTS}
              testID={`allergy-${allergy}`}
            >
              <Text style={[Fonts.text16, styles.name]}>{name}</Text>
              <Text style={Fonts.text16Semi}>{levelKey ? t(levelKey) : LOCKED_TEXT}</Text>
              <View style={styles.end}>
                {hasVariants && <Image source={Images.IC_RIGHT_CHEVRON} style={styles.chevron} resizeMode="contain" />}
              </View>
            </Touchable>
          );
        })}
      </Card>
    </View>
  );
}

const END = scale(24);

const styles = StyleSheet.create({
  card: { marginBottom: 0, paddingVertical: scale(8) },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: scale(40),
    paddingRight: END,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: scale(52),
    borderTopWidth: 1,
    borderTopColor: Colors.whisperGrey,
  },
  name: { flex: 1, marginRight: scale(12) },
  // Keeps the levels in one column
  end: { width: END, alignItems: 'flex-end' },
  chevron: { width: scale(12), height: scale(12) },
});
