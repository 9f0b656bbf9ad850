import { getQueryClient } from '@/kit/query';
import { withOperator } from '@/testing/operator';
import { areRegulationsLoaded, loadRegulations, reloadRegulations } from '../documents';
import { CONSENTS_KEYS, toConsents } from './consents';

const operator = withOperator();
const PUBLIC = '/rest/kelvaro/customer/consents/containers/public';

beforeEach(() => getQueryClient().clear());

test('a sign-up answers every consent it was shown, a blank one with no', async () => {
  const documents = await loadRegulations(CONSENTS_KEYS);
  const { consents } = toConsents({ MARKETING_SMS: true }, documents);
  expect(consents.map(({ container, accepted }) => [container, accepted])).toEqual([
    ['MARKETING_EMAIL', false],
    ['MARKETING_SMS', true],
    ['MARKETING_PHONE_CALL', false],
  ]);
});

test('without containers the published documents are asked for, once, and have their files', async () => {
  const { REGULATIONS_RESEARCH, ...others } = await loadRegulations();
  await loadRegulations();
  expect(REGULATIONS_RESEARCH?.pdfUrl).toMatch(/research\.pdf\?timestamp=\d+$/);
  expect(Object.keys(others)).toContain('PEP');
  expect(await operator.control.requests({ path: PUBLIC })).toHaveLength(1);
});

test('documents that cannot be had stop the sign-up, in place of losing its answers', async () => {
  await operator.control.fail({ path: PUBLIC, code: 500 });
  await expect(loadRegulations(CONSENTS_KEYS)).rejects.toThrow();
  await expect(loadRegulations(CONSENTS_KEYS)).resolves.toHaveProperty('MARKETING_EMAIL');
});

test.each([
  [PUBLIC, { REGULATIONS_PRIVACY_POLICY: [null], PEP: [{ definitionId: 1 }] }],
  [
    '/cdn/regulations_config.json',
    { REGULATIONS_PRIVACY_POLICY: null, PEP: 'https://cdn/pep.pdf' },
  ],
])('a document that could not be read at %s can be asked for again', async (path, body) => {
  const isLoaded = () => areRegulationsLoaded(['REGULATIONS_PRIVACY_POLICY']);
  await operator.control.fail({ path, body });
  await expect(loadRegulations()).resolves.toHaveProperty('PEP');
  expect(isLoaded()).toBe(false);
  await reloadRegulations();
  expect(isLoaded()).toBe(true);
});
