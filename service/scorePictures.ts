/** The gauges and pyramids beside results. They tell how far, not whether that is good: so all have one colour. */

const COLOUR = '#5086F2';
const PALE = '#DCE6FB';

const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">${content}</svg>`;

const words: Readonly<Record<string, string>> = {
  'higher.en': 'Higher',
  'lower.en': 'Lower',
  'higher.vi': 'Cao hơn',
  'lower.vi': 'Thấp hơn',
};

function gauge(direction: string, share: number, language: string): string | undefined {
  const text = words[`${direction}.${language}`];
  if (!text || share > 100) return undefined;
  const arc = (part: number) => {
    const angle = Math.PI * (1 - part);
    return `M15 75A60 60 0 0 1 ${75 + 60 * Math.cos(angle)} ${75 - 60 * Math.sin(angle)}`;
  };
  const line = (part: number, colour: string) =>
    `<path d="${arc(part)}" fill="none" stroke="${colour}" stroke-width="18" stroke-linecap="round"/>`;
  return svg(
    150,
    120,
    `${line(1, PALE)}${share ? line(share / 100, COLOUR) : ''}<text x="75" y="112" text-anchor="middle" font-family="Be Vietnam Pro" font-weight="500" font-size="29" fill="#242424">${text}</text>`,
  );
}

const BANDS = 5;

function pyramid(side: string, share: number): string | undefined {
  if (share > 50) return undefined;
  const height = 120;
  const bands = Array.from({ length: BANDS }, (_, band) => {
    const [top, bottom] = [(band * height) / BANDS, ((band + 1) * height) / BANDS - 4];
    const half = (y: number) => (y / height) * 70;
    return `M${75 - half(top)} ${top}L${75 + half(top)} ${top}L${75 + half(bottom)} ${bottom}L${75 - half(bottom)} ${bottom}Z`;
  }).join('');
  const reach = (height * share) / 100;
  const filled = side === 'top' ? `y="0" height="${reach}"` : `y="${height - reach}" height="${reach}"`;
  return svg(
    150,
    height,
    `<clipPath id="c"><rect x="0" width="150" ${filled}/></clipPath><path d="${bands}" fill="${PALE}"/><path d="${bands}" fill="${COLOUR}" clip-path="url(#c)"/>`,
  );
}

/** "gauge.higher.70.en" or "pyramid.bottom.38". */
export function scorePicture(name: string): string | undefined {
  const [, direction = '', score = '', language = ''] = /^gauge\.(higher|lower)\.(\d{1,3})\.(en|vi)$/.exec(name) ?? [];
  if (direction) return gauge(direction, Number(score), language);
  const [, side = '', share = ''] = /^pyramid\.(top|bottom)\.(\d{1,2})$/.exec(name) ?? [];
  return side ? pyramid(side, Number(share)) : undefined;
}
