import type { PolicySection } from '../../policyTexts';

export default [
  { title: 'How Tessaron handles a complaint', content: '', image: 'policy_complaint_2_en' },
] satisfies PolicySection[];
