/*
 * Maps file names to icons, most of them made by shared helpers that take a shape, a colour and
 * sometimes a size. The two tab shapes are each used twice, once active and once not, so a change
 * to a path alters both states together.
 */
import { arrowHead, type Direction } from '../parts/arrows';
import { colour } from '../parts/colours';
import { arrowDrawing, headDrawing } from '../parts/controls';
import { iconDrawing } from '../parts/lineIcon';
import { at, type Drawing, type Family } from '../parts/svg';
import { type TabShape, tabIcon } from '../parts/tabIcon';

const geneticData: TabShape = {
  body: '',
  beside:
    'M6.6 3V4C6.6 10.4 17.4 13.6 17.4 20V21M17.4 3V4C17.4 10.4 6.6 13.6 6.6 20V21M6.9 5.1H17.1M8.6 8.3H15.4M8.6 15.7H15.4M6.9 18.9H17.1',
};

/**
 * The three bars inside share the foot y = 17 and rise 2, 5.6 and 3.6 units.
 */
const reports: TabShape = {
  body: 'M7 3H14L19 8V19A2 2 0 0 1 17 21H7A2 2 0 0 1 5 19V5A2 2 0 0 1 7 3Z',
  inside: 'M14 3.4V7A1 1 0 0 0 15 8H18.6M9 17V15M12 17V11.4M15 17V13.4',
};

/** An arrow head `size` wide in the very middle of its frame, so that it can turn on the spot. */
const centredHead =
  (size: number, direction: Direction, fill: string): Drawing =>
  ({ width, height }) =>
    at((width - size) / 2, (height - size) / 2, arrowHead({ width: size, height: size }, direction, fill));

/**
 * The collapse head must stay centred to turn without wobbling: in a frame 24 wide, 13 units leave
 * (24 - 13) / 2 = 5.5 on either side.
 */
export const drawings: Family = {
  'copy.png': iconDrawing('copy', colour.ink),
  'ic_lock.png': iconDrawing('lock', colour.white),
  'ic_report_checking.png': iconDrawing('file-time', colour.blue),

  'ic_tab_genetic_data_active.png': tabIcon(geneticData, true),
  'ic_tab_genetic_data_unactive.png': tabIcon(geneticData, false),
  'ic_tab_reports_active.png': tabIcon(reports, true),
  'ic_tab_reports_unactive.png': tabIcon(reports, false),

  'ic_arrow_right.png': arrowDrawing('right', colour.blue, 17),
  'ic_risk_arrow_up.png': arrowDrawing('up', colour.ink, 11),
  'ic_arrow_right_variant.png': headDrawing('right', colour.grey),
  'ic_collapse_down_txt.png': centredHead(13, 'down', colour.ink),
};
