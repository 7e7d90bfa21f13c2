import { colour } from '../../parts/colours';
import { lineIcon } from '../../parts/lineIcon';
import { mark } from '../../parts/mark';
import { at, box, circle, type Drawing, type Family, shape, stroke } from '../../parts/svg';
import { words } from '../../parts/words';

/*
 * Marks of other companies are plain badges of our own with their names, until the companies' originals are supplied.
 */

const lettering = { weight: 800, from: 'middle', colour: colour.white } as const;
/** The letter height of all badges; MasterCard is the widest that must fit. */
const letters = 8.8;
const corner = 9;

/** A payment badge: 40 units square, its name in two rows of one letter height. */
function paymentBadge(ground: string, [first, second]: readonly [string, string]): Drawing {
  return () =>
    box(0, 0, 40, 40, ground, corner) +
    words(first, 20, 18, { ...lettering, size: letters }) +
    words(second, 20, 29, { ...lettering, size: letters });
}

/** A payment badge for a way to pay that belongs to nobody, with a picture above its letters. */
function payingBadge(ground: string, picture: string, name: string): Drawing {
  return () => box(0, 0, 40, 40, ground, corner) + picture + words(name, 20, 33, { ...lettering, size: letters });
}

const bankCard =
  box(8.5, 6.5, 23, 15.5, colour.white, 2.6) + box(8.5, 10, 23, 3.6, colour.navy) + box(11.5, 16.6, 7, 2, '#9db4dd', 1);

/** A bank badge: 73 by 39 units, a plain house of columns over the name. */
function bankBadge(ink: string, name: string): Drawing {
  return () =>
    box(0.5, 0.5, 72, 38, colour.white, corner, { stroke: '#dbe3f1' }) +
    shape('M36.5 6L45 10.6V12H28V10.6Z', ink) +
    stroke('M31 14V18M36.5 14V18M42 14V18M28.6 20.4H44.4', ink, 1.8) +
    words(name, 36.5, 32.4, { size: letters, colour: ink, weight: 800, from: 'middle' });
}

const zalo: Drawing = () => {
  const bubble =
    'M18 2C27.4 2 34 7.8 34 16.2S27.4 30.4 18 30.4C16.2 30.4 14.4 30.2 12.8 29.6L6.4 33.4C5.8 33.8 5 33.2 5.2 32.5L6.4 26.8C3.6 24.2 2 20.4 2 16.2C2 7.8 8.6 2 18 2Z';
  return shape(bubble, '#1d7df2') + words('Zalo', 18, 20.4, { ...lettering, size: 12 });
};

/** Says that the client is notified to the authority as an online shop; the seal is neutral. */
const notified: Drawing = () =>
  box(0.75, 0.75, 148.5, 54.5, colour.white, 10, { stroke: '#cfdcf3', 'stroke-width': 1.5 }) +
  Array.from({ length: 12 }, (_, index) =>
    at(28, 28, circle(0, -15.6, 4.4, colour.deepBlue), { turn: index * 30 }),
  ).join('') +
  circle(28, 28, 17, colour.deepBlue) +
  circle(28, 28, 12.6, 'none', { stroke: colour.white, 'stroke-width': 1.2, opacity: 0.7 }) +
  stroke('M22.6 28.4L26.6 32.4L33.8 24.4', colour.white, 3) +
  words('Đã thông báo', 54, 26, { size: 12.5, colour: colour.deepBlue, weight: 800 }) +
  words('Bộ Công Thương', 54, 40.5, { size: 10.5, colour: colour.navy, weight: 700 });

export const badges: Family = {
  'bootsplash_logo.png': () =>
    at(75, 60, mark(), { scale: 0.92 }) +
    words('Tessaron', 75, 138, { size: 25, colour: colour.navy, weight: 800, from: 'middle' }),
  'logo_tessaron.png': () =>
    at(19, 20, mark(), { scale: 0.33 }) + words('Tessaron', 40, 28.5, { size: 23.5, colour: colour.navy, weight: 800 }),
  'logo_momo.png': paymentBadge('#b3266e', ['Mo', 'Mo']),
  'logo_vnpay.png': paymentBadge('#0f5fb4', ['VN', 'PAY']),
  'logo_zalopay.png': paymentBadge('#1d7df2', ['Zalo', 'Pay']),
  'logo_mastercard.png': paymentBadge('#3a4468', ['Master', 'Card']),
  'logo_atm.png': payingBadge('#2f8f83', bankCard, 'ATM'),
  'logo_transfer.png': () =>
    box(0, 0, 40, 40, colour.blue, corner) +
    at(10.5, 4, lineIcon('building-bank', { colour: colour.white }), { scale: 19 / 24 }) +
    stroke('M10.5 28H28M25.2 25.4L28 28M29.5 33H12M14.8 35.6L12 33', colour.white, 1.8),
  'installment_payment.png': () =>
    box(0, 0, 40, 40, colour.deepOrange, corner) +
    bankCard +
    words('0%', 14, 33, { ...lettering, size: letters }) +
    shape('M27.2 25.4A5 5 0 0 0 27.2 35.4Z', colour.yellow) +
    shape('M29 25.4A5 5 0 0 1 29 35.4Z', '#ffe48f'),
  'logo_vietcombank.png': bankBadge('#16794a', 'Vietcombank'),
  'logo_voz.png': bankBadge('#2158C8', 'VOZ'),
  'logo_rivoruv.png': bankBadge('#8a3fb8', 'RiVOruv'),
  'logo_msb.png': bankBadge('#d0472a', 'MSB'),
  'logo_abb.png': bankBadge('#0e8a8f', 'ABB'),
  'logo_acb.png': bankBadge('#2a55c4', 'ACB'),
  'voz-logo.png': bankBadge('#6b7488', 'VOZ'),
  'logoSaleNoti.png': notified,
  'icon_zalo.png': zalo,
};
