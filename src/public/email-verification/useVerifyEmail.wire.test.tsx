/*
 * Runs useVerifyEmail against a simulated operator and checks which verdict each kind of answer
 * leads to.
 */
import { mountHook } from '@/testing/mountHook';
import { withOperator } from '@/testing/operator';
import { useVerifyEmail } from './useVerifyEmail';

const operator = withOperator();

// A platform code is final, so code 500 is refused, while a bare status 503 may pass and stays
// unknown.
test.each([
  [{}, 'confirmed'],
  [{ code: 401 }, 'refused'],
  [{ code: 500 }, 'refused'],
  [{ status: 401 }, 'refused'],
  [{ status: 404 }, 'refused'],
  [{ status: 421 }, 'refused'],
  [{ status: 429 }, 'unknown'],
  [{ status: 204 }, 'unknown'],
  [{ status: 503 }, 'unknown'],
  [{ drop: 'before' }, 'unknown'],
] as const)('the answer %j to the link: %s', async (answer, verdict) => {
  // The confirmed case sets up no failure and gets the operator's normal answer.
  if (verdict !== 'confirmed') {
    const path = '/rest/kelvaro/register/email-verification';
    await operator.control.fail({ path, ...answer });
  }
  const verify = await mountHook(useVerifyEmail);
  expect(await verify()({ customerId: 103, activationCode: 'e103' })).toBe(verdict);
});
