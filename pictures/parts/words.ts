import { element } from './svg';

const escapes: Readonly<Record<string, string>> = { '&': '&amp;', '<': '&lt;', '>': '&gt;' };

type Lettering = {
  readonly size: number;
  readonly colour: string;
  /** The faces at hand: medium, bold and extra bold. */
  readonly weight?: 500 | 700 | 800;
  readonly from?: 'start' | 'middle' | 'end';
  readonly spacing?: number;
};

/** One line of text in the client's own typeface; y is its base line. */
export function words(text: string, x: number, y: number, lettering: Lettering): string {
  const { size, colour, weight = 700, from = 'start', spacing } = lettering;
  const style = {
    x,
    y,
    fill: colour,
    'font-family': 'Be Vietnam Pro',
    'font-size': size,
    'font-weight': weight,
    'text-anchor': from,
    'letter-spacing': spacing,
  };
  return element(
    'text',
    style,
    text.replace(/[&<>]/g, (sign) => escapes[sign] ?? sign),
  );
}
