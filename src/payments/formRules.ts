import { z } from 'zod';
import { formatCurrencyNumber } from '@/app/format';

/** The amount that a link asks for, as if it were typed. The balance card sends 0 for none. */
export const StartAmount = z
  .string()
  .catch('')
  .transform((text) => (Number(text) ? formatCurrencyNumber()(text) : ''));

/** Marks a field as invalid and shows nothing: the button waits, and that is enough. */
export const SILENT = ' ';
