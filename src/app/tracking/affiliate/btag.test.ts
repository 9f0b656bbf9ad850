/*
 * Checks how a tag is read from a link, and how it is stored, replaced and removed.
 */
import { extractBtagFromUrl, getBtag, removeBtag, saveBtag } from './btag';

// An empty first btag gives undefined and not "second". In the fourth row both names merely
// contain btag, and the real one stands behind the "#".
test.each([
  ['kelvaro://live?utm=1&BTag=a%20b&btag=second', 'a b'],
  ['https://host/?btag=100%#top', '100%'],
  ['https://host/?btag=&btag=second', undefined],
  ['https://host/?mybtag=1&btags=2#?btag=3', undefined],
  [undefined, undefined],
])('the tag of %s is %s', (url, tag) => {
  expect(extractBtagFromUrl(url)).toBe(tag);
});

test('the newest tag is kept until it is removed, and removing twice does no harm', async () => {
  await saveBtag('old');
  await saveBtag('new');
  expect(await getBtag()).toBe('new');
  await removeBtag();
  await removeBtag();
  expect(await getBtag()).toBeUndefined();
});
