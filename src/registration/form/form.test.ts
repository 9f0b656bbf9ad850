/*
 * Checks the helpers around a step's form without rendering one: which fields the resolver
 * validates, which text a refused step gets, when a failed request may still have registered the
 * customer, and what is reported of errors without a message. The last test reads calls from a
 * recorder that outlives a single test, so it empties it first.
 */
import type { AxiosResponse, InternalAxiosRequestConfig } from 'axios';
import { z } from 'zod';
import { HttpError } from '@/app/account';
import { forgetRecordedCalls, recordedCalls } from '@/platform/recorder';
import { mayHaveRegistered, refusalTexts } from './refusalTexts';
import { reportSilentErrors } from './reportSilentErrors';
import { scopedSchemaResolver } from './scopedSchemaResolver';

test('typing in one field asks the server about no other, a submit about all', async () => {
  // Refuses everything, so a field that is checked shows up among the errors, and the calls of the
  // mock tell which values it was asked about.
  const isFree = jest.fn(async () => false);
  const asked = z.string().refine(isFree, 'taken');
  const resolve = scopedSchemaResolver(z.object({ login: asked, born: z.object({ year: asked }) }));
  const check = async (...names: string[]) => {
    const options = { names, fields: {}, shouldUseNativeValidation: false };
    const { errors } = await resolve({ login: 'jan', born: { year: '1990' } }, undefined, options);
    return Object.keys(errors);
  };

  // `born.year` is cut to `born`, so that whole record is checked and `login` is left alone: the
  // mock has seen '1990' and not 'jan'.
  expect(await check('born.year')).toEqual(['born']);
  expect(isFree.mock.calls).toEqual([['1990']]);
  // These names cover both members of the schema, so the resolver uses it whole instead of picking
  // from it.
  expect(await check('login', 'born.year')).toEqual(['login', 'born']);
});

const TEXTS = 'vm_common:kpx.registration.errorCodes.';
// The code step gets its text whatever the details are. For the account the first detail needs a
// code that has a text: '1' has none, and a plain string is no list, so its reason is empty.
test.each([
  ['confirmation_code', undefined, `${TEXTS}4231`],
  ['account', [{ code: '4202' }], `${TEXTS}4202`],
  ['account', [{ code: '1' }], undefined],
  ['account', 'constructor', undefined],
] as const)('the step %s refused for %j says %s', (type, details, text) => {
  expect(refusalTexts(type, details)[423]).toBe(text);
});

/**
 * With a reason there is a response that carries it, under code 423. Without one there is no
 * response at all, as when the answer is lost.
 */
function failed(method: string, reason?: string) {
  const config = { method } as InternalAxiosRequestConfig;
  const response = reason ? ({ data: [{ code: reason }] } as AxiosResponse) : undefined;
  return new HttpError('', response ? '423' : 'ERR_NETWORK', config, undefined, response);
}

// The boolean in the middle says whether an earlier answer was lost. It turns the verdict on
// refusal 4203 from false to true, yet changes nothing for a `get`, because the method is looked
// at first.
test.each([
  ['a lost answer', failed('put'), false, true],
  ['a refusal', failed('put', '4203'), false, false],
  ['any refusal after a lost answer', failed('put', '4203'), true, true],
  ['a refusal since it is', failed('put', '4205'), false, true],
  ['documents that could not be read before', failed('get'), true, false],
])('whether the account may be ready after %s', (_, error, wasAnswerLost, expected) => {
  expect(mayHaveRegistered(error, wasAnswerLost)).toBe(expected);
});

test('a field refused without a word is reported, without what was typed', () => {
  forgetRecordedCalls();
  // An error of the form refers to its field, and through it to what was typed.
  const field = { ref: { value: 'Haslo1!a' } };
  const password = { type: 'custom', message: '', ...field };
  reportSilentErrors('account', { password: { ...password, message: 'Too short' } });
  expect(recordedCalls('reporter', 'captureException')).toEqual([]);

  // One empty message is enough for a report, which then lists the other fault too, although that
  // one has a message.
  reportSilentErrors('account', {
    password,
    document: { expiryDate: { type: 'min', message: 'x' } },
  });
  const [report] = recordedCalls('reporter', 'captureException');
  expect(JSON.stringify(report)).not.toContain('Haslo1!a');
  expect(report?.args[1]).toEqual({
    tags: { type: 'registration-account' },
    extra: {
      faults: [
        { path: 'password', rule: 'custom', message: '' },
        { path: 'document.expiryDate', rule: 'min', message: 'x' },
      ],
    },
  });
});
