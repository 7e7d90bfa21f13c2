import { box, circlePath, clipped, type Drawing, type Family, shape } from '../../parts/svg';

/** A sharp five-pointed star; `turn` in degrees moves its first point away from the top. */
function star(x: number, y: number, radius: number, fill: string, turn = 0): string {
  const points = Array.from({ length: 10 }, (_, index) => {
    const angle = ((index * 36 + turn - 90) * Math.PI) / 180;
    const reach = index % 2 ? radius * 0.382 : radius;
    return `${(x + Math.cos(angle) * reach).toFixed(2)} ${(y + Math.sin(angle) * reach).toFixed(2)}`;
  });
  return shape(`M${points.join('L')}Z`, fill);
}

const china = { red: '#ee1c25', yellow: '#ffff00' };

/** One large star and four small ones, each with a point towards it. */
function chineseStars(x: number, y: number, unit: number, places: readonly (readonly [number, number])[]): string {
  const small = places.map(([across, down]) => {
    const turn = (Math.atan2(-down, -across) * 180) / Math.PI + 90;
    return star(x + across * unit, y + down * unit, unit, china.yellow, turn);
  });
  return star(x, y, 3 * unit, china.yellow) + small.join('');
}

const smallStars = [
  [5, -3],
  [7, -1],
  [7, 2],
  [5, 4],
] as const;

/** The red saltire of the British flag lies beside the middle of the white one, turning round the centre. */
const british: Drawing = () => {
  const [white, red] = ['#ffffff', '#c8102e'];
  const diagonals = 'M0 0L36 24M36 0L0 24';
  const quarters = 'M18 12H36V24ZM18 12V24H0ZM18 12H0V0ZM18 12V0H36Z';
  const line = (path: string, stroke: string, width: number) =>
    `<path d="${path}" stroke="${stroke}" stroke-width="${width}"/>`;
  return (
    box(0, 0, 36, 24, '#012169') +
    line(diagonals, white, 4.8) +
    clipped(quarters, line(diagonals, red, 3.2)) +
    line('M18 0V24M0 12H36', white, 8) +
    line('M18 0V24M0 12H36', red, 4.8)
  );
};

export const flags: Family = {
  'ic_flag_en.png': british,
  'ic_flag_vn.png': () => box(0, 0, 36, 24, '#da251d') + star(18, 12.4, 7.2, '#ffff00'),
  'IC_FLAG_CN.png': () => box(0, 0, 36, 24, china.red) + chineseStars(6, 6, 1.2, smallStars),
  'IC_FLAG_CN_ROUNDED.png': () =>
    clipped(circlePath(12, 12, 12), box(0, 0, 24, 24, china.red) + chineseStars(8.8, 11.4, 1.35, smallStars)),
};
