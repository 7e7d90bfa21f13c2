import TextField from '../../components/inputs/TextField';
import type { Form } from '../../components/inputs/useForm';
import { getEvenTrackingParamsDao } from '../../core/dao/getEvenTrackingParamsDao';
import { AnalyticTracking } from '../../foundation/constants/analytics';
import type { Id } from '../../foundation/id';
import { logEvent } from '../../foundation/logEvent';
import { useTexts } from '../../foundation/texts/useTexts';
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
  const { name, address } = form.values;
  const log = () =>
    logEvent(
      `V1_${AnalyticTracking.VelunorDAO.ENTERED_CONTRIBUTION_INFO}`,
      getEvenTrackingParamsDao({ project_id, amount, token_receipt_address: address.trim(), name }),
    );
  return (
    <StepCard number={2} step={step} title={t('velunor_dao.contributor_details')} testID="step-details">
      <TextField
        label={t('affiliate.name')}
        form={form}
        field="name"
        placeholder={t('velunor_dao.enter_name')}
        autoCapitalize="words"
        onBlur={log}
      />
      <TextField
        label={t('velunor_dao.doru_address')}
        form={form}
        field="address"
        placeholder={t('velunor_dao.enter_doru_address')}
        onBlur={log}
      />
    </StepCard>
  );
}
