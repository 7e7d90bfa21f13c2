import { Image, StyleSheet, View } from 'react-native';
import Text from '../../components/elements/Text';
import Touchable from '../../components/elements/Touchable';
import InputText from '../../components/inputs/InputText';
import { getEvenTrackingParamsDao } from '../../core/dao/getEvenTrackingParamsDao';
import type { DaoCurrency, DaoProjectRole } from '../../core/dao/records';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { withoutLastPoint } from '../../foundation/formats/decimalInput';
import { exactAmount } from '../../foundation/formats/money';
import type { Id } from '../../foundation/id';
import { logEvent } from '../../foundation/logEvent';
import { useTexts } from '../../foundation/texts/useTexts';
import { themeColors as Colors } from '../../foundation/theme/Colors';
import { Fonts as Faces } from '../../foundation/theme/Fonts';
import { Images } from '../../foundation/theme/Images';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import { rangeOf } from '../members/memberRoles';
import { dollars } from '../projects/projectFigures';
import { type Bound, DOLLAR } from './contributionRules';
import StepCard from './StepCard';

interface Props {
  step: 1 | 2;
  setStep: (step: 1 | 2) => void;
  /** As typed. */
  amount: string;
  setAmount: (text: string) => void;
  currency: DaoCurrency;
  role: DaoProjectRole;
  /** What the amount is worth, once that is known. */
  amountUSD?: string | number;
  /** US dollars that individuals may still contribute. */
  amountLeft?: number;
  broken?: Bound;
  project_id: Id;
  showModalChooseMonetaryUnit: () => void;
}

/** How much somebody contributes. */
export default function ContributionAmountView(props: Props) {
  const { step, setStep, amount, setAmount, currency, role, amountUSD, amountLeft, broken, project_id } = props;
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const isForeign = currency.code !== DOLLAR;
  const worth = isForeign && amount && amountUSD !== undefined ? `~${dollars(amountUSD)}` : '';
  const limits = {
    range: `${t('velunor_dao.range')} ${rangeOf(role)}`,
    left: `${t('velunor_dao.amount_cant_exceeed')}${dollars(amountLeft)}`,
  };

  return (
    <StepCard
      number={1}
      step={step}
      title={t('velunor_dao.contribution_amount')}
      onPress={() => setStep(1)}
      summary={
        <Text style={Fonts.text16}>
          {`${exactAmount(withoutLastPoint(amount))} ${currency.code ?? ''}`}
          {Boolean(worth) && <Text style={[Fonts.text14, Fonts.textDimGray]}>{`   ${worth}`}</Text>}
        </Text>
      }
      testID="step-amount"
    >
      <Text style={Fonts.text14}>
        {`${t('velunor_dao.range')} `}
        <Text style={Fonts.text14Semi}>{rangeOf(role)}</Text>
      </Text>
      {Boolean(amountLeft) && <Text style={Fonts.text14}>{limits.left}</Text>}
      <View style={[styles.field, broken && styles.wrong]}>
        <Touchable
          style={styles.currency}
          onPress={props.showModalChooseMonetaryUnit}
          accessibilityLabel={`${t('velunor_dao.currency')}: ${currency.code}`}
          testID="choose-currency"
        >
          <Text style={Fonts.text16Semi}>{currency.code}</Text>
          <Image source={Images.IC_COLLAPSE_DOWN} tintColor={Colors.textBlack} alt="" />
        </Touchable>
        <InputText
          value={amount}
          onChangeText={setAmount}
          onBlur={() =>
            logEvent(
              `V1_${AnalyticTracking.VelunorDAO.ENTERED_CONTRIBUTION_AMOUNT}`,
              getEvenTrackingParamsDao({ project_id, amount }),
            )
          }
          placeholder="0.00"
          keyboardType="decimal-pad"
          accessibilityLabel={t('velunor_dao.contribution_amount')}
          aria-invalid={Boolean(broken)}
          aria-describedby="below-amount"
          accessibilityHint={broken && limits[broken]}
          style={styles.amount}
          testID="input-amount"
        />
      </View>
      {(broken || worth) && (
        <Text
          id="below-amount"
          style={[Fonts.text14, styles.below, broken && styles.fault]}
          aria-live="polite"
          testID="below-amount"
        >
          {[worth, broken && limits[broken]].filter(Boolean).join(' · ')}
        </Text>
      )}
    </StepCard>
  );
}

const HEIGHT = scale(56);

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    height: HEIGHT,
    marginTop: scale(12),
    paddingHorizontal: scale(12),
    borderBottomWidth: 1,
    borderBottomColor: Colors.gray44,
    backgroundColor: Colors.whiteSmoke,
  },
  wrong: { borderBottomColor: Colors.red },
  currency: { flexDirection: 'row', alignItems: 'center', gap: scale(8), height: HEIGHT, paddingRight: scale(12) },
  amount: { height: HEIGHT, fontFamily: Faces.SEMI_BOLD_FONT, fontSize: scale(28), textAlign: 'right' },
  below: { marginTop: scale(8), textAlign: 'right' },
  fault: { color: Colors.brickRed },
});
