/*
 * Checks which addresses externalAddress lets through and how it changes them.
 */
import { externalAddress } from './externalAddress';

// Spaces at the ends go and a leading "//" gains "https:", but capitals stay. A line break inside
// "java\nscript" survives trimming, and the scheme still matches nothing on the list.
test.each([
  ['https://tessaron.example/xin-chào?a=1#b', 'https://tessaron.example/xin-chào?a=1#b'],
  [' HTTP://tessaron.example ', 'HTTP://tessaron.example'],
  ['//cdn.tessaron.example/a', 'https://cdn.tessaron.example/a'],
  ['tel:19001234', 'tel:19001234'],
  ['mailto:help@tessaron.example', 'mailto:help@tessaron.example'],
  ['zalo://qr/p/1', 'zalo://qr/p/1'],
  ['javascript:alert(1)', undefined],
  ['java\nscript:alert(1)', undefined],
  ['data:text/html,<script>', undefined],
  ['file:///etc/passwd', undefined],
  ['intent://scan/#Intent;scheme=zxing;end', undefined],
  ['/relative', undefined],
  ['', undefined],
  [null, undefined],
])('%s goes to the system as %s', (address, expected) => {
  expect(externalAddress(address)).toBe(expected);
});
