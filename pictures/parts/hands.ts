import { skin } from './head';
import { box, shape } from './svg';

/** An open hand that comes from the left, 100 wide; what it holds stands on 0, 0. */
export function openHand(sleeve: string, tone: keyof typeof skin = 'warm'): string {
  const { plain, shade } = skin[tone];
  return (
    shape('M-34 4C-24-4-12 2-2 5C10 8 22 5 42-4C50-7 55 2 48 7L18 24C8 29-4 28-14 26L-34 22Z', plain) +
    shape('M-30 2C-22-9-6-8 4 0C9 5 3 10-4 8C-12 6-20 8-26 12Z', plain) +
    shape('M-4 8C3 10 9 5 4 0C10 3 9 12-2 11C-8 10.500-16 10-20 11C-15 7.500-9 7-4 8Z', shade) +
    box(-52, -1, 22, 28, sleeve, 4)
  );
}
