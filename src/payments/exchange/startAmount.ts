import { z } from 'zod';
import { formatCurrencyNumber } from '@/app/format';

/** The amount that a link asks for, as if it were typed. */
export const StartAmount = z.string().catch('').transform(formatCurrencyNumber());
