import { StyleSheet } from 'react-native';
import Text from '../../components/elements/Text';
import AuthInput from '../../components/inputs/AuthInput';
import type { Form } from '../../components/inputs/useForm';
import { getEvenTrackingParamsDao } from '../../core/dao/getEvenTrackingParamsDao';
import type { Id } from '../../core/request/types';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import { logEvent } from '../../foundation/logEvent';
import { useTexts } from '../../foundation/texts/useTexts';
import { scale } from '../../foundation/theme/sizes';
import { useTheme } from '../../foundation/theme/useTheme';
import StepCard from './StepCard';

interface Props {
  step: 1 | 2;
  form: Form<{ name: string; address: string }>;
  amount: string;
  project_id: Id;
}

/** Who contributes, and where the tokens are to go. */
export default function ContributionDetailView({ step, form, amount, project_id }: Props) {
  const { t } = useTexts();
  const { Fonts } = useTheme();
  const { name, address } = form.values;
  const log = () =>
    logEvent(
      `V1_${AnalyticTracking.VelunorDAO.ENTERED_CONTRIBUTION_INFO}`,
      getEvenTrackingParamsDao({ project_id, amount, token_receipt_address: address.trim(), name }),
    );
  return (
    <StepCard number={2} step={step} title={t('velunor_dao.contributor_details')} testID="step-details">
      <Text style={[Fonts.text14, Fonts.textDimGray]}>{t('affiliate.name')}</Text>
      <AuthInput
        formikProps={form}
        formikKey="name"
        wrapInputStyle={styles.field}
        placeholder={t('velunor_dao.enter_name')}
        accessibilityLabel={t('affiliate.name')}
        autoCapitalize="words"
        onBlur={log}
        testID="input-name"
      />
      <Text style={[Fonts.text14, Fonts.textDimGray, styles.label]}>{t('velunor_dao.doru_address')}</Text>
      <AuthInput
        formikProps={form}
        formikKey="address"
        wrapInputStyle={styles.field}
        placeholder={t('velunor_dao.enter_doru_address')}
        accessibilityLabel={t('velunor_dao.doru_address')}
        onBlur={log}
        testID="input-address"
      />
    </StepCard>
  );
}

const styles = StyleSheet.create({
  field: { marginTop: scale(6), paddingHorizontal: 10 },
  label: { marginTop: scale(8) },
});
