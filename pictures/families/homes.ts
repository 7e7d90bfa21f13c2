import { colour } from '../parts/colours';
import { kitBox, tube } from '../parts/kit';
import { sheet } from '../parts/papers';
import { portrait } from '../parts/portrait';
import { sign } from '../parts/signs';
import { at, type Family } from '../parts/svg';
import { speechBubble } from '../parts/things';
import { tile } from '../parts/tile';

export const drawings: Family = {
  'ic_user.png': portrait(colour.paleBlue, '#8db2f7'),
  'IC_FAQS.png': tile(at(0, -2, speechBubble(25, 20, colour.blue) + sign('question', 10, colour.white))),
  'IC_SALIVA_KIT.png': tile(at(-4, 13, kitBox(), { scale: 0.22 }) + at(12, 15, tube(), { scale: 0.26 })),
  'IC_SAMPLE_REPORT.png': tile(at(0, 0, sheet({ content: 'report' }), { scale: 0.33 })),
};
