import { type Drawing, ellipse, type Family, gradient, shape } from '../parts/svg';

/** How much narrower the cone gets for each unit downwards; the four widths lie on this one slope. */
const slope = 0.656;
/** Half the height of the round top face, seen a little from above. */
const rim = 3;

/** A slice of the cone: `side` from its lit to its shaded edge, `top` for its upper face. */
function slice(side: readonly [string, string], top: string): Drawing {
  return ({ width, height }) => {
    const middle = width / 2;
    const low = (width - slope * (height - 2 * rim)) / 2;
    const body = `M0 ${rim}L${middle - low} ${height - rim}A${low} ${rim} 0 0 0 ${middle + low} ${height - rim}L${width} ${rim}Z`;
    return shape(body, gradient(side, [0, 0], [1, 0])) + ellipse(middle, rim, middle, rim, top);
  };
}

const notChosen = slice(['#7d8697', '#6a7283'], '#a9b1c0');

export const drawings: Family = {
  'funnel_r4.png': slice(['#5086f2', '#3a6cd9'], '#a3c1fb'),
  'funnel_r3.png': slice(['#3f76e6', '#2b5bc7'], '#8db1f8'),
  'funnel_r2.png': slice(['#2f62cf', '#1f4aa8'], '#7ca1ee'),
  'funnel_r1.png': slice(['#229a55', '#177a41'], '#7fd6a4'),
  'funnel_r4_disable.png': notChosen,
  'funnel_r3_disable.png': notChosen,
  'funnel_r2_disable.png': notChosen,
  'funnel_r1_disable.png': notChosen,
};
