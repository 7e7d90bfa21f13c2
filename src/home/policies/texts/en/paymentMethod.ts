/*
 * Holds the English payment policy: abbreviations, security, then the ways to pay with a
 * flowchart. The helpers from markup turn plain words into HTML strings, which are joined into one
 * content per section, since HtmlParagraph takes a single string. Account numbers, branches and
 * the hotline come from operator, so a change there reaches this text without an edit here.
 */
import type { PolicySection } from '../../../../core/content/policies';
import { operator } from '../../../../foundation/operator';
import { clauses, details, note, points, term } from '../markup';

/**
 * The 2 given to clauses must match the "2." typed in the title, as it makes the numbers 2.1 to
 * 2.4. In a question, next is the answer that leads on to the following step, and other leads to
 * the step at index to, counted from zero: 1 in step 4 points back to "2. Choose how to pay". The
 * screen's list shows only inWords, so that sentence has to agree with the index. A test requires
 * steps wherever there is an image.
 */
export default [
  {
    title: '1. Abbreviations',
    content: [
      term('ATM', 'a debit card of a bank in Vietnam'),
      term('OTP', 'a one-time code that the bank sends to confirm a payment'),
      term('PCI DSS', 'the security standard of the card companies for everyone who handles card data'),
      term('VND', 'Vietnamese đồng. All payments are made in this currency'),
    ].join(''),
  },
  {
    title: '2. Payment security',
    content: clauses(
      2,
      'Payments by card and e-wallet take place on the pages of licensed payment providers that meet PCI DSS. The connection is encrypted.',
      'Tessaron never sees or stores card numbers, security codes or OTPs.',
      'Nobody from Tessaron will ever ask for an OTP, a card’s security code or a password, be it by phone, email or chat.',
      `A payment that the customer does not recognize should be reported to the bank and to ${operator.hotline} at once.`,
    ),
  },
  {
    title: '3. Payment details',
    content: [
      '<p><strong>Ways to pay</strong></p>',
      points(
        'transfer to one of the bank accounts below;',
        'ATM card with online payment;',
        'credit or debit card, in full or in installments, if the bank offers them;',
        'e-wallet, or a bank’s app by QR code.',
      ),
      '<margin8></margin8><p><strong>Bank transfer</strong></p>',
      details(
        ['Account holder', operator.companyName],
        ['Vietcombank', `${operator.vietcombankAccount}, ${operator.vietcombankBranch.en}`],
        ['RiVOruv', `${operator.rivoruvAccount}, ${operator.rivoruvBranch.en}`],
      ),
      '<p><strong>Card payments</strong></p>',
      details(
        ['Account holder', operator.companyName],
        ['Vietcombank', `${operator.cardPaymentsAccount}, ${operator.vietcombankBranch.en}`],
      ),
      '<p><strong>Narrative of a transfer</strong></p>',
      '<p>Please enter exactly what the app shows beside the amount: a phone number and three characters. This is how the transfer finds its order. The order is processed as soon as the money has arrived.</p>',
      note('Example: <em>0901234567 A1B</em>'),
    ].join(''),
    image: 'policy_payment_method_en',
    steps: [
      { title: '1. Check the order', text: 'The app shows services, vouchers and the total price.' },
      { title: '2. Choose how to pay', text: 'Bank transfer, ATM card, credit or debit card, or e-wallet.' },
      {
        title: '3. Pay',
        text: 'Transfer the amount with the narrative shown, or confirm on the page of the bank or e-wallet.',
      },
      {
        title: '4. Has it arrived?',
        text: 'Tessaron checks the payment with the bank.',
        question: { next: 'Yes', other: 'No', to: 1, inWords: 'If it has not arrived, choose again how to pay.' },
      },
      { title: '5. Confirmation', text: 'The receipt shows in the app, and the order is processed.' },
    ],
  },
] satisfies PolicySection[];
