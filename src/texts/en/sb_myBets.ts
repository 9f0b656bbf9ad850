/*
 * Keeps an empty English counterpart, valid while the Polish type requires no key.
 */
import type { sb_myBets as polish } from '../pl/sb_myBets';

export const sb_myBets: typeof polish = {};
