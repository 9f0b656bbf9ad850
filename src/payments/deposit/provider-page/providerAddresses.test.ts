/*
 * Checks which addresses count as the way back from the payment page: the callback address by
 * itself, with a query, or inside another address, plain or in Base64, but not percent-encoded.
 */
import { DEPOSIT_CALLBACK_URL, isReturn } from './providerAddresses';

const PAGE = 'https://pay.example/start';
const base64 = btoa(DEPOSIT_CALLBACK_URL).replace(/=+$/, '');

test.each([
  [DEPOSIT_CALLBACK_URL, true],
  [`${DEPOSIT_CALLBACK_URL}?status=ok`, true],
  [`https://pay.example/end?back=${DEPOSIT_CALLBACK_URL}`, true],
  [`https://pay.example/end/${base64}`, true],
  [`https://pay.example/end?back=${encodeURIComponent(DEPOSIT_CALLBACK_URL)}`, false],
  ['https://bank.example/login', false],
])('%s is the return: %s', (url, expected) => {
  expect(isReturn(url, PAGE)).toBe(expected);
});

// The upper-case host, the missing slash and '#form' must all vanish before the addresses are
// compared.
test.each([
  ['https://Pay.example?back=', 'https://pay.example/?back=', '#form'],
  ['https://pay.example/', 'https://pay.example/', ''],
])('the address that was opened never is, however a browser spells it', (opened, shown, end) => {
  for (const back of [DEPOSIT_CALLBACK_URL, base64])
    expect(isReturn(`${shown}${back}${end}`, `${opened}${back}`)).toBe(false);
});
