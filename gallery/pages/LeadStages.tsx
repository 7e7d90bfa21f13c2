/*
 * Draws the lead stage widgets of the advocate dashboard with sample figures, several of them both
 * as a plain display and as a choice. The page owns the chosen services and the chosen stage and
 * passes each with its setter, so a press travels up into the state here and comes back as a prop.
 */
import { useState } from 'react';
import FiguresLoading from '../../src/advocate/dashboard/leadStages/FiguresLoading';
import FunnelChartAdvocate from '../../src/advocate/dashboard/leadStages/FunnelChartAdvocate';
import RingWithLegend from '../../src/advocate/dashboard/leadStages/RingWithLegend';
import ServiceProcessComponent from '../../src/advocate/dashboard/leadStages/ServiceProcessComponent';
import ServicesOfInterest from '../../src/advocate/dashboard/leadStages/ServicesOfInterest';
import type { Id } from '../../src/foundation/id';
import { Colors } from '../../src/foundation/theme/Colors';
import { State, States } from '../States';

/**
 * Ids are array positions, 0 to 2. The lone test of the second category has 9, which keeps it
 * apart from these.
 */
const tests = ['Ung thư đường tiêu hóa', 'Heart and blood vessels', 'Diabetes'].map((name, id) => ({ id, name }));
const categories = [
  { id: 1, name: 'Health', test_categories: tests },
  { id: 2, name: 'Children', test_categories: [{ id: 9, name: 'First years' }] },
];
/**
 * Covers a single digit, a figure of four digits and zero, to see how each fits.
 */
const counts = { total_sample_customer_received: 1, total_sample_collection_us: 2415, total_customer_consult: 0 };
/**
 * The values add up to 14 + 2350 = 2364, which is the total given to the ring below; change them
 * together. Each text repeats its value by hand.
 */
const parts = [
  { text: '14 Early Adopters', value: 14, color: Colors.greenApple },
  { text: '2.350 Khách hàng chuyển đổi muộn', value: 2350, color: Colors.riskColor },
];

export default function LeadStagesPage() {
  const [ids, setIds] = useState<Id[]>([1]);
  // Held once for both the process and the funnel, so a stage chosen in one is also the chosen
  // stage of the other.
  const [stage, setStage] = useState(3);
  return (
    <States>
      <State name="ServicesOfInterest">
        <ServicesOfInterest isCollapsed listServices={categories} listServicesID={ids} setListServiceID={setIds} />
      </State>
      <State name="ServiceProcessComponent">
        <ServiceProcessComponent advocateService={counts} />
      </State>
      <State name="as a choice">
        <ServiceProcessComponent canSelect advocateService={counts} typeSelect={stage} setTypeSelect={setStage} />
      </State>
      <State name="FunnelChartAdvocate">
        <FunnelChartAdvocate />
      </State>
      <State name="as a choice">
        <FunnelChartAdvocate canSelect typeSelect={stage} setTypeSelect={setStage} />
      </State>
      <State name="RingWithLegend">
        <RingWithLegend parts={parts} total={2364} caption="Leads" />
      </State>
      <State name="of nothing">
        <RingWithLegend parts={[]} total={0} caption="Orders" look="thick" />
      </State>
      <State isWide name="FiguresLoading">
        <FiguresLoading />
      </State>
    </States>
  );
}
