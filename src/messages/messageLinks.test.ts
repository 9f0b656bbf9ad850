/*
 * Puts addresses through decideMessageLink and checks the decision for each, first without a list
 * of allowed beginnings and then with one.
 */
import { decideMessageLink } from './messageLinks';

// The scheme counts only at the very start and in any case: "MAILTO:" passes, "javascript:https:"
// does not, and "//example.com" has none at all.
test.each([
  ['about:blank', 'load'],
  ['about:srcdoc#more', 'load'],
  ['data:text/html;charset=utf-8,%3Cp%3E', 'load'],
  ['https://example.com/promocje', 'open-outside'],
  ['MAILTO:pomoc@example.com', 'open-outside'],
  ['tel:+48600700800', 'open-outside'],
  ['kelvaro://promotions', 'open-outside'],
  ['intent://scan#Intent;end', 'drop'],
  ['file:///data/data', 'drop'],
  ['javascript:https:', 'drop'],
  ['data:image/png;base64,', 'drop'],
  ['//example.com', 'drop'],
])('%s: %s', (url, decision) => {
  expect(decideMessageLink(url)).toBe(decision);
});

// The second address shares the host but not the whole beginning, so its scheme decides.
test('what belongs to the text loads inside it', () => {
  const inside = ['https://cdn.example.com/messages/'];
  expect(decideMessageLink('https://cdn.example.com/messages/1', inside)).toBe('load');
  expect(decideMessageLink('https://cdn.example.com/other', inside)).toBe('open-outside');
});
