import { resumeSignUp } from './resume';

const answer = {
  loginName: 'ewa',
  email: 'ewa@example.com',
  firstName: 'Ewa',
  lastName: 'Lis',
  status: 'IN_PROGRESS',
  gender: 'FEMALE',
  nationality: 'PL',
  mobile: null,
  personalIdentificationNumber: null,
  dateOfBirth: null,
  address: null,
  postalCode: null,
  city: null,
  countryCode: null,
  mobileVerified: false,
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
