/*
 * Checks which addresses appAddresses finds, and their order: the app's own first, then the
 * fallback page.
 */
import { appAddresses } from './appAddresses';

/**
 * Encoded as intents carry it; the expected results hold it decoded.
 */
const PAGE = 'S.browser_fallback_url=https%3A%2F%2Fbank.example%2Fapp%3Fa%3D1';

// Each part stands or falls alone: without a scheme only the page remains, and "%ZZ" cannot be
// decoded, so only the app's address does.
test.each([
  ['examplebank://pay?id=7', ['examplebank://pay?id=7']],
  [
    `intent://pay?id=7#Intent;scheme=examplebank;package=com.bank;${PAGE};end`,
    ['examplebank://pay?id=7', 'https://bank.example/app?a=1'],
  ],
  [`intent://pay#Intent;package=com.bank;${PAGE};end`, ['https://bank.example/app?a=1']],
  ['intent://pay#Intent;scheme=javascript;end', []],
  ['intent://gift#Intent;scheme=tessaron;S.browser_fallback_url=file%3A%2F%2F%2Fetc;end', []],
  ['intent://pay#Intent;scheme=examplebank;S.browser_fallback_url=https%ZZ;end', ['examplebank://pay']],
  ['tessaron://gift?code=1', []],
  ['javascript:alert(1)', []],
  ['content://contacts', []],
  ['file:///etc/passwd', []],
])('%s leads from a payment page to %j', (address, expected) => {
  expect(appAddresses(address)).toEqual(expected);
});
