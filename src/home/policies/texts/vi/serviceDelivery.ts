import type { PolicySection } from '../../policyTexts';

export default [{ image: 'policy_general_transaction_vn' }] satisfies PolicySection[];
