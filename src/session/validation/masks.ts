import type { Mask } from '@/ui/form';

const digits = (count: number) => Array.from({ length: count }, () => /\d/);

/** How the digits of a field are grouped while they are typed. */
export const INPUT_MASKS = {
  PHONE_NUMBER: digits(9),
  DATE_RRRRMMDD: [...digits(4), '-', ...digits(2), '-', ...digits(2)],
  POSTAL_CODE: [...digits(2), '-', ...digits(3)],
  /** Of a Polish account, without "PL": 2 digits, then six groups of 4. */
  BANK_ACCOUNT_NUMBER: [
    ...digits(2),
    ...Array.from({ length: 6 }, () => [' ', ...digits(4)]).flat(),
  ],
} satisfies Record<string, Mask>;
