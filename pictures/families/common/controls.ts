/*
 * Icons and small buttons in one table from file name to drawing. An entry is a function that
 * takes the frame and returns markup; the line icons and heads come ready made from the shared
 * makers, while the others are written out here. The entries that use `inFrame` keep their paths
 * on a grid about 24 wide, and the remaining hand-written ones use the units of their own picture.
 * Pieces joined with + are painted in that order, so a later one covers an earlier one.
 */
import { colour } from '../../parts/colours';
import { crossDrawing, headDrawing, plusDrawing } from '../../parts/controls';
import { iconDrawing, inFrame, lined, lineIcon } from '../../parts/lineIcon';
import { sign } from '../../parts/signs';
import { at, box, type Drawing, type Family, gradient, shape, stroke } from '../../parts/svg';
import { raisedDisc } from '../../parts/things';
import { words } from '../../parts/words';

/**
 * Shared by both axis heads, so that the two ends of a chart's axes match.
 */
const axisGrey = '#d1d1d1';

/** The floating button that opens and closes the ways to reach the service. */
function contactButton(markup: string): Drawing {
  // The frame is ignored, so the place is fixed. `markup` has to be centred on 0, 0, as the cross
  // from -8 to 8 is. The headset gets there by a shift: 24 units scaled by 32 / 24 are 32 wide,
  // and -16 is half of that.
  return () => at(37.5, 35, raisedDisc(30, gradient(['#6a9bf7', colour.blue])) + markup);
}

/** A sheet that slips down into a plate with its letters; an outline round the letters would blur at this size. */
const pdfRequest: Drawing = (frame) =>
  inFrame(
    frame,
    lined('<path d="M5 9.5V3.6A2 2 0 0 1 7 1.6H14.6L19 6V9.5M12 4.8V9.6M9.4 7.4L12 10L14.6 7.4"/>', {
      colour: colour.linkBlue,
    }) +
      box(0.4, 12.4, 23.2, 10.4, colour.linkBlue, 2.4) +
      words('PDF', 12, 21, { size: 9.4, colour: colour.white, weight: 800, from: 'middle' }),
  );

/**
 * The keys must match the picture file names exactly, capitals included. In `more.png` the strokes
 * are only 0.01 long, so it is their round ends that make dots. `right-chevron.png` hands a
 * smaller frame to the head: at a height of 20 it draws 16 high, with 2 left above and below.
 */
export const controls: Family = {
  'ic_search.png': iconDrawing('search', colour.midGrey),
  'caution-sign.png': (frame) =>
    inFrame(
      frame,
      lined('<path d="M12 4.4L21 19.6H3Z"/>', { colour: '#ffd76a', weight: 3 }) +
        shape('M12 4.4L21 19.6H3Z', '#ffd76a') +
        stroke('M12 10V14', '#434343', 2) +
        stroke('M12 17.2V17.3', '#434343', 2.2),
    ),
  'down-chevron.png': headDrawing('down', colour.ink),
  'chevron_up.png': headDrawing('up', colour.ink),
  'right-chevron.png': (frame) =>
    at(2, 2, headDrawing('right', colour.midGrey)({ width: 12, height: frame.height - 4 })),
  'calendar.png': iconDrawing('calendar', colour.ink),
  'pin.png': iconDrawing('map-pin', colour.ink),
  'whatsapp.png': iconDrawing('phone', colour.ink),
  'info.png': iconDrawing('info-circle', colour.ink),
  'more.png': (frame) => inFrame(frame, stroke('M4.5 12H4.51M12 12H12.01M19.5 12H19.51', '#000000', 4)),
  'ic_account_name.png': iconDrawing('user', colour.ink),
  'ic_account_phone.png': iconDrawing('phone', colour.ink),
  'ic_account_address.png': iconDrawing('home-pin', colour.ink),
  'ic_account_email.png': iconDrawing('mail', colour.ink),
  'ic_right_arrow.png': headDrawing('right', colour.midGrey),
  'ic_close.png': crossDrawing(colour.midGrey, 10),
  'plus.png': plusDrawing(colour.white, 16, 2),
  'ic_payment.png': iconDrawing('credit-card', colour.ink),
  'IC_ARROW_LEFT.png': headDrawing('left', colour.ink, 2),
  'IC_ARROW_LEFT_WHITE.png': headDrawing('left', colour.white, 2),
  'menu.png': (frame) =>
    inFrame(frame, lined('<path d="M3.5 5.5H20.5M3.5 12H20.5M3.5 18.5H20.5"/>', { colour: '#000000', weight: 2.4 })),
  'ic_delete.png': iconDrawing('trash', colour.ink),
  'ic_correct.png': () => at(5, 4, sign('tick', 8.6, colour.white)),
  'ic_plus_white.png': plusDrawing(colour.white, 11),
  'chart_graph_axis.png': () => shape('M2.5 0L5 3H0Z', axisGrey),
  'chart_graph_axisx.png': () => shape('M3 2.5L0 5V0Z', axisGrey),
  'rounded_add_icon.png': (frame) =>
    box(1.5, 1.5, 17, 17, 'none', 5, { stroke: colour.blue, 'stroke-width': 1.5 }) +
    plusDrawing(colour.blue, 9, 1.6)(frame),
  'icon_question_mark.png': iconDrawing('help-circle', colour.blue),
  'icon_table.png': iconDrawing('list', colour.ink),
  'icon_request_pdf.png': pdfRequest,
  'noti_icon.png': iconDrawing('bell', colour.ink),
  'icon_call.png': contactButton(at(-16, -16, lineIcon('headset', { colour: colour.white }), { scale: 32 / 24 })),
  'icon_call_close.png': contactButton(stroke('M-8-8L8 8M8-8L-8 8', colour.white, 2.6)),
};
