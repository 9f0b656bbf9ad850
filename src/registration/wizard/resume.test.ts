import { resumeSignUp } from './resume';

const answer = {
  email: null,
  firstName: 'Ewa',
  lastName: 'Lis',
  nationality: 'PL',
  mobile: null,
  customerId: null,
};
const signUp = { customerId: 201, token: 'R201' };

test.each([
  [{}, 1, signUp],
  [{ mobile: '600700800', customerId: 202, token: 'R202' }, 3, { customerId: 202, token: 'R202' }],
])('an answer with %j goes on at step %i as %j', (changed, step, customer) => {
  const resumed = resumeSignUp({ ...answer, ...changed }, signUp);
  expect(resumed).toMatchObject({
    step,
    finished: { formData: { firstName: 'Ewa', nationality: 'PL' }, responseData: customer },
  });
});
