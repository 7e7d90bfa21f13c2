/*
 * Holds the English account of how a test proceeds, told by one picture and its seven steps.
 */
import type { PolicySection } from '../../../../core/content/policies';

/**
 * Having no title, the section shows no heading, and its picture is labelled with the document's
 * title. A failed quality check leads to index 1, counted from zero, which is "2. Kit".
 */
export default [
  {
    image: 'policy_general_transaction_en',
    steps: [
      { title: '1. Order', text: 'The customer chooses a test in the app and pays for it.' },
      { title: '2. Kit', text: 'Tessaron sends the saliva collection kit within 1 to 3 working days.' },
      { title: '3. Sample', text: 'The tested person collects saliva, registers the kit ID and asks for a pick-up.' },
      {
        title: '4. Quality check',
        text: 'Does the sample hold enough DNA of one person?',
        question: { next: 'Yes', other: 'No: new kit', to: 1, inWords: 'If not, Tessaron sends a new kit.' },
      },
      { title: '5. Analysis', text: 'The laboratory reads the DNA, and specialists check the results.' },
      { title: '6. Report', text: 'It is ready in the app within 30 working days after the sample has arrived.' },
      { title: '7. Questions', text: 'Genetic counselors help to understand the results.' },
    ],
  },
] satisfies PolicySection[];
