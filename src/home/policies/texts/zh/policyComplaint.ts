import type { PolicySection } from '../../policyTexts';

export default [
  { title: 'Tessaron 如何处理投诉', content: '', image: 'policy_complaint_2_en' },
] satisfies PolicySection[];
