/*
 * Draws the advocate folder: plain line icons, signs for the state of an order, the steps of a
 * service, and pictures for empty lists. The steps share one table of motif and colour, from which
 * three helpers make a grey disc, a coloured disc and a small icon, so a change in the table
 * reaches all three. The band behind the discs is computed from its frame, while the empty-list
 * pictures are composed once, when the module loads, from fixed coordinates.
 */
import { colour } from '../parts/colours';
import { emptyList, pale } from '../parts/emptyList';
import { iconDrawing, inFrame, lineIcon } from '../parts/lineIcon';
import { sheet } from '../parts/papers';
import { disc, type Sign } from '../parts/signs';
import { at, box, circle, type Drawing, type Family, shape, stroke } from '../parts/svg';
import { magnifier } from '../parts/things';

/**
 * Only the centre follows the frame; the size of 9 stays the same in a larger one.
 */
const orderSign =
  (sign: Sign, fill: string): Drawing =>
  ({ width, height }) =>
    at(width / 2, height / 2, disc(sign, 9, fill));

/** The steps from kit to consultation: one motif each, on a grey disc, on one in its colour, and small. */
const steps = {
  kit: { motif: 'kit-handed', colour: colour.blue },
  sample: { motif: 'tube-rack', colour: colour.leafGreen },
  sequencing: { motif: 'sequencer', colour: colour.violet },
  report: { motif: 'file-check', colour: colour.deepOrange },
  consultation: { motif: 'adviser', colour: colour.red },
} as const;

/**
 * Taken from the table's keys, so a misspelt step in the list of drawings fails to compile.
 */
type Step = keyof typeof steps;

/**
 * The radius is half the frame's width, so a frame lower than it is wide would cut the disc. The
 * icon is added after the circle in order to lie on it.
 */
function stepDisc(step: Step, ground: string, ink: string): Drawing {
  return (frame) =>
    circle(frame.width / 2, frame.height / 2, frame.width / 2, ground) +
    inFrame(frame, lineIcon(steps[step].motif, { colour: ink }), 21);
}

const waiting = (step: Step) => stepDisc(step, '#e9ecf2', colour.grey);
const chosen = (step: Step) => stepDisc(step, steps[step].colour, colour.white);
const small =
  (step: Step): Drawing =>
  (frame) =>
    inFrame(frame, lineIcon(steps[step].motif, { colour: steps[step].colour, weight: 2 }));

/** Five discs, each as large as a step's icon and joined by waists: it lies behind the icons. */
const stepBand: Drawing = ({ width, height }) => {
  const radius = width / 2;
  // Four gaps between five centres make the first disc touch the top and the last one the bottom.
  // A frame of 40 by 240 has radius 20 and pitch 50, with centres at 20, 70, 120, 170 and 220.
  const pitch = (height - width) / 4;
  // The points at 45 degrees on a disc's edge: with radius 20, about 5.9 on the left and 34.1 on
  // the right.
  const [near, far] = [radius - radius * Math.SQRT1_2, width - (radius - radius * Math.SQRT1_2)];
  const waist = (place: number) => {
    const middle = radius + (place + 0.5) * pitch;
    // Half the height between the 45-degree points of two neighbouring discs: with pitch 50 and
    // radius 20, about 10.9. It has to stay positive, so the pitch must exceed 1.41 times the
    // radius.
    const half = pitch / 2 - radius * Math.SQRT1_2;
    // Each side is one curve whose control point lies as far inward as it lies down. The curve
    // thus leaves the disc at 45 degrees, along the disc's own edge, and the joint shows no
    // corner.
    return shape(
      `M${near} ${middle - half}Q${near + half} ${middle} ${near} ${middle + half}H${far}Q${far - half} ${middle} ${far} ${middle - half}Z`,
      colour.ink,
    );
  };
  const discs = [0, 1, 2, 3, 4].map((place) => circle(radius, radius + place * pitch, radius, colour.ink));
  return discs.join('') + [0, 1, 2, 3].map(waist).join('');
};

/** An order sheet on which nothing stands yet: places for two products and the sum. */
const emptyOrder = (() => {
  const row = (y: number) =>
    box(-30, y, 18, 18, 'none', 4, { stroke: pale.edge, 'stroke-width': 1.6, 'stroke-dasharray': '3.4 3' }) +
    stroke(`M-4 ${y + 5}H28M-4 ${y + 13}H14`, pale.line, 3.4);
  return at(
    0,
    -55,
    sheet({ width: 82, height: 106, content: 'blank', ink: pale.edge }) +
      stroke('M-28-38H-2', pale.edge, 4) +
      row(-24) +
      row(2) +
      stroke('M-30 32H30', pale.line, 1.6) +
      stroke('M10 41H28', pale.edge, 4),
  );
})();

/**
 * The white circle is 4 larger than the sign's size, which leaves a ring that parts the sign from
 * the sheet.
 */
const emptyOrders = (sign: Sign): Drawing =>
  emptyList(emptyOrder + at(42, -22, circle(0, 0, 23, colour.white) + disc(sign, 19, pale.strong)));

/**
 * Three cards 24 high stand 31 apart, so 7 stays free between them. The middle one has a shorter
 * title, ending at 4 instead of 18, and the magnifier comes last to lie over the cards.
 */
const nothingFound: Drawing = emptyList(
  [-102, -71, -40]
    .map(
      (y, index) =>
        box(-58, y, 96, 24, colour.white, 6, { stroke: pale.edge, 'stroke-width': 1 }) +
        circle(-45, y + 12, 6.5, pale.line) +
        stroke(`M-32 ${y + 9}H${index % 2 ? 4 : 18}M-32 ${y + 16}H-12`, pale.line, 3),
    )
    .join('') + at(30, -48, magnifier(pale.strong, pale.deep), { scale: 0.94 }),
);

/**
 * The keys are file names with their ending, as the catalogue lists them for this folder.
 */
export const drawings: Family = {
  'ic_filter_lead.png': iconDrawing('filter', colour.ink),
  'icon_export.png': iconDrawing('file-export', colour.blue),
  'call.png': (frame) => inFrame(frame, lineIcon('phone-filled', { colour: colour.white, filled: true })),
  'org_logo.png': iconDrawing('building', colour.ink),
  'asign-lead.png': iconDrawing('assign', colour.ink),
  'cycle_icon.png': iconDrawing('refresh', colour.blue),
  'quick_lookup_icon.png': iconDrawing('file-search', colour.ink),

  'ic_pending_order.png': orderSign('clock', colour.blue),
  'ic_done_order.png': orderSign('tick', colour.green),
  'ic_failed_order.png': orderSign('cross', colour.red),
  'ic_cancel_order.png': orderSign('bar', colour.grey),

  'ic_status_send_user.png': waiting('kit'),
  'ic_status_sample_collect.png': waiting('sample'),
  'ic_status_collection_us.png': waiting('sequencing'),
  'ic_status_report_issued.png': waiting('report'),
  'ic_status_consultation.png': waiting('consultation'),
  'ic_status_send_user_select.png': chosen('kit'),
  'ic_status_sample_collect_select.png': chosen('sample'),
  'ic_status_collection_us_select.png': chosen('sequencing'),
  'ic_status_report_issued_select.png': chosen('report'),
  'ic_status_consultation_select.png': chosen('consultation'),
  'ic_customer_receive.png': small('kit'),
  'ic_collection_tessaron.png': small('sample'),
  'ic_collection_us.png': small('sequencing'),
  'ic_report_issuance.png': small('report'),
  'ic_customer_consult.png': small('consultation'),
  'bg_process_service.png': stepBand,

  'order_pending_empty.png': emptyOrders('clock'),
  'order_completed_empty.png': emptyOrders('tick'),
  'bg_lead_found.png': nothingFound,
};
