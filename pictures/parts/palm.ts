import { skin } from './head';
import { box, shape, stroke } from './svg';

/** The fingers from the farthest to the nearest one. */
const fingers = ['M0 3Q22 6 41-8', 'M0 6Q26 10 49-5', 'M0 10Q28 15 53 0', 'M0 14Q28 20 51 6'];

/** An open hand that comes from the left, 110 wide with its sleeve; what it holds rests on 0, 0. */
export function palm(sleeve: string, tone: keyof typeof skin = 'warm'): string {
  const { plain, shade } = skin[tone];
  return (
    fingers.map((finger) => stroke(finger, shade, 10.4) + stroke(finger, plain, 9)).join('') +
    shape('M-36 2C-24 0-14-2-4 0C8 3 18 8 20 14L14 21.5C4 26-4 27-14 27C-24 27-30 26-36 25Z', plain) +
    stroke('M-14 10Q4 16 25 8', plain, 9.6) +
    stroke('M-12 5.4Q5 10.6 23.4 3.4A4.9 4.9 0 0 1 28.6 11.2', shade, 1.3) +
    box(-56, -3, 24, 33, sleeve, 5)
  );
}
