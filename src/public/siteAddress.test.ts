/*
 * Checks which paths siteAddressBelow turns into an address and which it refuses with undefined,
 * with one folder as the example.
 */
import { WEBAPP_DOMAIN as SITE } from '@/app/endpoints';
import { siteAddressBelow } from './siteAddress';

const FOLDER = '/information/';

// Encoded steps are judged but not rewritten: 'a%2f..%2ffaq' still ends inside the folder, and
// comes back as it was written.
test.each([
  '/information/faq',
  '/information/help/bonus%20100%25?next=/../..#a/../..',
  '/information/a%2Fb',
  '/information/a%2f..%2ffaq',
  '/information/..faq../v1.2',
])('%s is shown', (path) => {
  expect(siteAddressBelow(FOLDER, path)).toBe(SITE + path);
});

test('steps that stay inside are taken before the page is asked for', () => {
  expect(siteAddressBelow(FOLDER, '/information/x/../faq?a=1')).toBe(`${SITE}/information/faq?a=1`);
});

// '%25%32%66' becomes '%2f' in one round of decoding and '/' in the next, hence the repeated
// check. '/information/x/..' ends at the folder itself, which is no page.
test.each([
  '/information/x/../../registration?a=1',
  '/information/x/%2e%2E/.%2e/registration',
  '/information/x%2f..%2F..%2fregistration',
  '/information/x%252f..%25252F%252e%252e%252fregistration',
  '/information/x%25%32%66..%25%32%66..%25%32%66registration',
  '/information/x\\..\\..\\registration',
  '/information/x%5c..%5C..%5cregistration',
  '/information/x%3f%2f..%2f..%2fregistration',
  '/information/x/../../INFORMATION/faq',
  '/information/x/..',
  '//other.example/information/faq',
  '@other.example/information/faq',
  '.other.example/information/faq',
  '/informations/faq',
  '',
])('%s is not', (path) => {
  expect(siteAddressBelow(FOLDER, path)).toBeUndefined();
});
