import { fieldValue } from './fieldValue';
import { findChunks } from './findChunks';

test.each([
  ['12a3', { onlyNumber: true }, '123'],
  [' An ', {}, ' An '],
  ['ab12', { autoUpperCase: true, onlyNumber: true }, 'AB12'],
  ['1000', { onlyNumber: true, formatMoney: true }, '1.000'],
  ['1x500', { onlyNumber: true, formatMoney: true }, '1.500'],
  // What the field shows, with one more key
  ['1.0005', { formatMoney: true }, '10.005'],
  ['', { formatMoney: true }, '0'],
])('of %p with %p the form keeps %p', (typed, rules, kept) => {
  expect(fieldValue(typed, rules)).toBe(kept);
});

const noAccents = (text: string) => text.normalize('NFD').replace(/[\u0300-\u036f]/g, '');

test.each([
  ['Genes and genes', ['gene'], true, '[Gene]s and [gene]s'],
  ['Genes', ['', 'x'], true, 'Genes'],
  ['Genes', [], true, 'Genes'],
  ['axb a.b', ['a.b'], true, 'axb [a.b]'],
  ['axb a.b', ['a.b'], false, '[axb] [a.b]'],
  ['a(b', ['(', 'x*'], false, 'a(b'],
  ['abcdef', ['bc', 'cd', 'e'], true, 'a[bcde]f'],
  ['Sức khỏe', ['khoe'], true, 'Sức [khỏe]'],
])('in %p the words %p stand out', (text, words, isLiteral, expected) => {
  const chunks = findChunks({ text, words, isLiteral, sanitize: noAccents });
  const marked = chunks.map(({ start, end, isHighlighted }) =>
    isHighlighted ? `[${text.slice(start, end)}]` : text.slice(start, end),
  );
  expect(marked.join('')).toBe(expected);
});
