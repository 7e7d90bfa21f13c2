/*
 * Draws what stands in for a news image: a moving shimmer while it loads and a crossed-out picture
 * when it fails. Both use the same ground colour.
 */
import { box, type Family, stroke } from '../parts/svg';

const field = '#eceff3';
/** A soft band of light in few colours: a finer one would make the file six times as heavy. */
const light = ['#eff2f5', '#f2f4f7', '#f5f7f9', '#f8fafb'];
const band = 160;

export const drawings: Family = {
  'bg_loading_image.gif': {
    seconds: 1.5,
    frames: 20,
    endless: true,
    ground: field,
    draw: (progress, { width, height }) => {
      // The band starts wholly left of the frame and ends wholly right of it, so the loop shows no
      // jump. At width 320 it goes from -160 to 320.
      const x = Math.round(progress * (width + band)) - band;
      // The boxes nest, 160, 120, 80 and 40 wide; a fifth colour would get width 0.
      return light.map((fill, step) => box(x + step * 20, 0, band - step * 40, height, fill)).join('');
    },
  },
  'bg_loaded_fail.png': ({ width, height }) => {
    const [x, y] = [width / 2, height / 2];
    const line = '#b3bccb';
    return (
      box(0, 0, width, height, field) +
      box(x - 36, y - 28, 72, 56, '#f7f9fb', 8, { stroke: line, 'stroke-width': 3.5 }) +
      stroke(
        `M${x - 27} ${y + 18}L${x - 10} ${y - 2}L${x + 4} ${y + 12}L${x + 13} ${y + 3}L${x + 27} ${y + 18}`,
        line,
        3.5,
      ) +
      stroke(`M${x + 13} ${y - 13}h.1`, line, 9) +
      stroke(`M${x - 44} ${y + 36}L${x + 44} ${y - 36}`, field, 11) +
      stroke(`M${x - 44} ${y + 36}L${x + 44} ${y - 36}`, line, 3.5)
    );
  },
};
