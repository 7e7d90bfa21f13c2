/*
 * Holds the English rules for exchanging, cancelling and refunding a service. The definitions come
 * first because the later sections lean on them, above all on when the analysis begins. Clauses
 * number the rules of sections 2 to 4, while the last section is a plain paragraph without
 * numbers.
 */
import type { PolicySection } from '../../../../core/content/policies';
import { operator } from '../../../../foundation/operator';
import { clauses, link, points, term } from '../markup';

/**
 * The link opens a mail, but its visible words are the bare address; without the second argument
 * the reader would see "mailto:" as well.
 */
const mail = link(`mailto:${operator.supportEmail}`, operator.supportEmail);

/**
 * The first argument of clauses repeats the number in the title above it, and the two must be
 * changed together. The start of the analysis, defined in section 1 as the moment the sample
 * passes the quality check, is the limit for an exchange in 2.1 and the point in 3.1 after which
 * nothing is refunded. The three cases of 3.1 are points within one clause, so they take no
 * numbers. The periods in 4.1 follow one another: 3 working days to confirm and 10 to pay make up
 * to 13 after the request.
 */
export default [
  {
    title: '1. Definitions and abbreviations',
    content: [
      term('Exchange', 'another service takes the place of the one that was ordered'),
      term('Cancellation', 'the order, or a part of it, ends before the service has been carried out'),
      term('Refund', 'the customer gets money back that was paid for a service'),
      term('Analysis', 'the work of the laboratory, which begins when the sample has passed the quality check'),
      term('Working day', 'Monday to Friday, except public holidays in Vietnam'),
    ].join(''),
  },
  {
    title: '2. Service exchange',
    content: clauses(
      2,
      'A test can be exchanged for another one, once for each order, until its analysis begins.',
      'If the new test costs more, the customer pays the difference first. If it costs less, the difference is refunded.',
      'The kit stays the same unless the new test needs a different one. The old kit must then be returned unused.',
      'An unlocked test cannot be exchanged, because its analysis begins at once.',
      `To ask for an exchange, call ${operator.hotline} or write to ${mail} and name the order.`,
    ),
  },
  {
    title: '3. Service cancellation',
    content: clauses(
      3,
      `The customer may cancel a test at any time. What is refunded depends on how far it has come:${points(
        '<strong>before the kit has been sent</strong>: the full price;',
        '<strong>after that, until the analysis begins</strong>: the price less the cost of the kit and its delivery, which the order names;',
        '<strong>once the analysis has begun</strong>: nothing. On request, Tessaron stops using the data and deletes it, as the consent letter describes.',
      )}`,
      'A consultation that was bought separately can be canceled free of charge as long as the app offers this.',
      'If Tessaron cancels a service for reasons of its own, the customer gets the full price back.',
    ),
  },
  {
    title: '4. Refund',
    content: clauses(
      4,
      'Tessaron confirms a refund within 3 working days after the request, and pays it within the 10 working days that follow.',
      'The money goes back the way it came: to the card, the e-wallet or the bank account that paid. The bank may need more time to show it.',
      'The refund is the amount that was actually paid. Vouchers and rewards that were used return to the account if they are still valid.',
      'If an order was paid in installments, the bank’s fees for them are not refunded.',
    ),
  },
  {
    title: '5. Effect',
    content:
      '<p>This policy applies to all orders placed from <strong>1 January 2026</strong>. Earlier orders follow the policy of the day on which they were placed. Tessaron announces changes in the app at least 7 days before they apply.</p>',
  },
] satisfies PolicySection[];
