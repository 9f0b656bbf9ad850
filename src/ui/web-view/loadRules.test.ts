/*
 * Checks the address under which a page is first loaded and the decision for each address it then
 * navigates to. The samples are built from the app's own origin, including ones that merely
 * contain it or begin with it, since these tell a parsed comparison from a plain text search.
 */
import { WEBAPP_DOMAIN as OURS } from '@/app/endpoints';
import { decideLoad, getPageAddress, isThirdPartyRequest } from './loadRules';

const FAQ = `${OURS}/information/faq`;
/**
 * Holds our origin and the files' path in its query, yet its host is another, so it has to count
 * as foreign.
 */
const PROVIDER = `https://pay.example/start?return=${OURS}/cdn/../account/deposit`;

// The parameter goes before the fragment. A second fragment is dropped, and so is an empty one.
test.each([
  [FAQ, `${FAQ}?isWebView=true`],
  [`${FAQ}?a=1#top#lost`, `${FAQ}?a=1&isWebView=true#top`],
  [`${FAQ}#`, `${FAQ}?isWebView=true`],
  [PROVIDER, PROVIDER],
])('%s is loaded as %s', (uri, address) => {
  expect(getPageAddress(uri)).toBe(address);
});

test.each([
  [`${FAQ}?isWebView=true#bonus`, 'load', 'load'],
  [`${FAQ}/`, 'open-in-app', 'open-in-app'],
  [`${OURS}/cdn/terms.pdf`, 'open-outside', 'open-outside'],
  [PROVIDER, 'open-outside', 'load'],
  [`${OURS}@evil.example/account`, 'open-outside', 'load'],
  [`${OURS}0/account`, 'open-outside', 'load'],
  [FAQ.replace('http:', 'https:'), 'open-outside', 'load'],
  ['tel:123', 'refuse', 'refuse'],
  [`intent://${OURS}`, 'refuse', 'refuse'],
  ['https://livechat.example/', 'refuse', 'refuse'],
])('%s: %s, and on a page that keeps outside pages %s', (url, usually, whenStaying) => {
  // The flag changes the outcome for foreign hosts alone; our pages, our files and refused
  // addresses come out the same.
  expect(decideLoad(url, { uri: FAQ, shouldStayInWebView: false }).type).toBe(usually);
  expect(decideLoad(url, { uri: FAQ, shouldStayInWebView: true }).type).toBe(whenStaying);
});

test('another page of ours keeps its query and fragment', () => {
  const decision = decideLoad(`${OURS}/a/b?id=7#c`, { uri: PROVIDER, shouldStayInWebView: true });
  expect(decision).toEqual({ type: 'open-in-app', path: '/a/b?id=7#c' });
});

test('the test of the text takes our files, too, for somebody else’s', () => {
  const urls = [FAQ, `${OURS}/cdn/terms.pdf`, 'https://other.example'];
  expect(urls.map((url) => isThirdPartyRequest(url, OURS))).toEqual([false, true, true]);
});
