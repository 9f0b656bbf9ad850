/*
 * Runs the two identity schemas against birth dates close to the age limit, so both routes through
 * registration are held to the same result. bornForEighteenIn makes the date, peselOf packs it
 * into a PESEL with a correct check digit, and each answer is reduced to its message names.
 */
import { withOperator } from '@/testing/operator';
import {
  VerificationMethodBirthDateSchema,
  VerificationMethodPeselSchema,
} from './identitySchemas';

withOperator();

const CHECKSUM_WEIGHTS = [1, 3, 7, 9, 1, 3, 7, 9, 1, 3];

/** Turns eighteen in so many days. */
function bornForEighteenIn(days: number) {
  const date = new Date();
  // A day past the end of the month, or below 1, rolls over into the neighbouring month.
  date.setUTCFullYear(date.getUTCFullYear() - 18, date.getUTCMonth(), date.getUTCDate() + days);
  const [year = '', month = '', day = ''] = date.toISOString().slice(0, 10).split('-');
  return { year, month, day };
}

function peselOf({ year, month, day }: ReturnType<typeof bornForEighteenIn>) {
  // The extra 20 marks the years 2000 to 2099, so May 2008 starts 0825; this holds only for births
  // in that century.
  const digits = `${year.slice(2)}${Number(month) + 20}${day}1234`;
  const sum = CHECKSUM_WEIGHTS.reduce((total, weight, i) => total + weight * Number(digits[i]), 0);
  return `${digits}${(10 - (sum % 10)) % 10}`;
}

const { personalIdentificationNumber } = VerificationMethodPeselSchema.shape;
const { dateOfBirth } = VerificationMethodBirthDateSchema.shape;

test.each([
  [-2, []],
  [2, ['tooYoung']],
])('who turns eighteen in %d days gets, as a Pole and as a foreigner, %j', async (days, faults) => {
  const born = bornForEighteenIn(days);
  const answers = await Promise.all([
    personalIdentificationNumber.safeParseAsync(peselOf(born)),
    dateOfBirth.safeParseAsync(born),
  ]);
  for (const { error } of answers)
    expect(error?.issues.map(({ message }) => /errors\.(\w+)/.exec(message)?.[1]) ?? []).toEqual(
      faults,
    );
});
