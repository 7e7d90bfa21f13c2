/*
 * Holds the English complaint policy, a single section whose flowchart and steps carry the whole
 * procedure.
 */
import type { PolicySection } from '../../../../core/content/policies';

/**
 * Steps are counted from zero in a question, so to: 6 leads a "Yes" past management to "7. Close",
 * while "No" goes on to step 6. A step inserted before the last one shifts that index.
 */
export default [
  {
    title: 'How Tessaron handles a complaint',
    content: '',
    image: 'policy_complaint_2_en',
    steps: [
      { title: '1. Complaint', text: 'The customer calls the hotline, writes an email or uses the chat.' },
      { title: '2. Customer care', text: 'Records the complaint and confirms it within 1 working day.' },
      { title: '3. Examination', text: 'Laboratory, genetic counselors or accounting find out what happened.' },
      { title: '4. Answer', text: 'The customer gets a written answer within 7 working days.' },
      {
        title: '5. Is it settled?',
        text: 'The customer tells whether the answer helps.',
        question: { next: 'No', other: 'Yes', to: 6, inWords: 'If it does, the case is closed.' },
      },
      { title: '6. Management', text: 'Looks at the case anew and decides within 10 working days.' },
      { title: '7. Close', text: 'What was agreed is carried out, and the case is filed.' },
    ],
  },
] satisfies PolicySection[];
