import { box, type Family, stroke } from '../parts/svg';

const field = '#eceff3';
const [lighter, lightest] = ['#f2f4f7', '#f7f9fb'];

export const drawings: Family = {
  'bg_loading_image.gif': {
    seconds: 1.5,
    frames: 20,
    endless: true,
    ground: field,
    draw: (progress, { width, height }) => {
      const x = progress * (width + 120) - 120;
      return box(x, 0, 120, height, lighter) + box(x + 35, 0, 50, height, lightest);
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
