/*
 * Finds a policy section by the name of its image and turns its steps into a flowchart. The texts
 * bring the steps and the lists here bring the icons; the two are joined by position.
 */
import type { PolicySection } from '../../src/core/content/policies';
import paymentEn from '../../src/home/policies/texts/en/paymentMethod';
import complaintEn from '../../src/home/policies/texts/en/policyComplaint';
import deliveryEn from '../../src/home/policies/texts/en/serviceDelivery';
import paymentVi from '../../src/home/policies/texts/vi/paymentMethod';
import complaintVi from '../../src/home/policies/texts/vi/policyComplaint';
import deliveryVi from '../../src/home/policies/texts/vi/serviceDelivery';
import { flowchart } from './flowchart';

const delivery = ['shopping-cart', 'gift', 'tube-rack', 'search', 'sequencer', 'file-check', 'messages'];
const payment = ['shopping-cart', 'wallet', 'credit-card', 'hourglass', 'file-check'];
const complaint = ['phone', 'headset', 'file-search', 'mail', 'help-circle', 'users-group', 'checks'];

/**
 * Both languages share one list of icons, so their steps must keep the same order.
 */
const documents: readonly [sections: readonly PolicySection[], icons: readonly string[]][] = [
  [deliveryEn, delivery],
  [deliveryVi, delivery],
  [paymentEn, payment],
  [paymentVi, payment],
  [complaintEn, complaint],
  [complaintVi, complaint],
];

/** The flowcharts of the policies, which the app shows by address: the same steps that it lists below them. */
export function policyChart(name: string): string | undefined {
  for (const [sections, icons] of documents) {
    // If the section found has no steps, the search goes on with the next document.
    const steps = sections.find(({ image }) => image === name)?.steps;
    // A step beyond its list gets 'checks', as a sixth step of a payment chart would.
    if (steps) return flowchart(steps.map((step, index) => ({ ...step, icon: icons[index] ?? 'checks' })));
  }
  return undefined;
}
