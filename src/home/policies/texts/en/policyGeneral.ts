/*
 * Holds the English general terms: first the words they use, then the duties of the customer and
 * those of Tessaron. Term, clauses and points build the HTML, and their results are nested or
 * joined into one string per section. There is no picture here, so the sections have neither image
 * nor steps.
 */
import type { PolicySection } from '../../../../core/content/policies';
import { operator } from '../../../../foundation/operator';
import { clauses, link, points, term } from '../markup';

/**
 * The opening section has no title, and the detail screen then leaves out its heading. Clause
 * numbers come from the order of the arguments: the customer's duties run from 1.1 to 1.8, and the
 * grounds for refusal are 2.7 with their bullet points inside the same argument. Were the points
 * an argument of their own, they would get a number and push the last clause from 2.8 to 2.9. The
 * times for sending the kit, 1 to 3 working days, and for the report, 30 working days, stand in
 * the steps of serviceDelivery too and have to change together with them.
 */
export default [
  {
    content: [
      '<p>These terms apply to every order placed in the Tessaron app, on the website or by phone. In them:</p>',
      term(
        'Tessaron',
        `${operator.companyName}, which runs the Tessaron app and the website ${link(operator.website)}`,
      ),
      term(
        'Service',
        'a genetic test with its reports, a consultation, or anything else that Tessaron offers for sale',
      ),
      term('Customer', 'the person or organization that orders a service and pays for it'),
      term(
        'Tested person',
        'the person whose saliva is tested: the customer, or somebody for whom the customer orders',
      ),
      term('Kit', 'the saliva collection kit with its tube, its instructions and its kit ID'),
      term('Sample', 'the saliva in the tube, and the DNA that the laboratory takes from it'),
      term('Report', 'the results of a test as they appear in the app, with their explanations'),
    ].join(''),
  },
  {
    title: '1. Obligations of the customer',
    content: clauses(
      1,
      'To give correct and complete details of the customer and of the tested person. A wrong date of birth or gender can make results wrong.',
      'To order a test for another adult only with that person’s consent, and for a child, or for an adult who is not able to decide, only as a parent or legal guardian.',
      'To follow the instructions in the kit, to use each kit for one person only, and to hand the sample over before the date printed on the kit.',
      `To call ${operator.hotline} before collecting saliva if the tested person has ever had a bone marrow or stem cell transplant.`,
      'To pay the full price of the order in one of the ways that the app offers.',
      'To keep the phone and one-time codes safe. Anyone who can sign in to the account can read its reports.',
      'Not to treat a report as a diagnosis, and to speak with a doctor before any medical decision.',
      'Not to sell reports, and not to use them to put anyone at a disadvantage.',
    ),
  },
  {
    title: '2. Obligations of Tessaron',
    content: clauses(
      2,
      'To send the kit within 1 to 3 working days after the order has been paid.',
      'To issue the reports within 30 working days after a qualified sample has reached the laboratory, and to say so in the app when it takes longer.',
      'To send a new kit free of charge, once, if the first sample does not pass the quality check.',
      'To keep the sample, the genetic data and the reports confidential, as the privacy policy describes.',
      'To answer questions about the reports, and to hold the consultations that a service includes.',
      'To handle complaints as described under “Complaint handling”.',
      `Tessaron may refuse to carry out a test or to issue a report, without liability and without a refund, if:${points(
        'the details of the customer or the tested person are false, or the tested person’s consent is missing;',
        'the sample does not come from the registered person, or holds the saliva of more than one person;',
        'the new sample fails the quality check as well because the instructions were not followed;',
        'the sample arrives after the date printed on the kit, or the customer has damaged the tube;',
        'the report would be used against the law.',
      )}`,
      'If Tessaron cannot carry out a test for any other reason, the customer gets back what was paid for it.',
    ),
  },
] satisfies PolicySection[];
