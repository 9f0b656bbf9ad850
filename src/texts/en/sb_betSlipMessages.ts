import type { sb_betSlipMessages as polish } from '../pl/sb_betSlipMessages';

export const sb_betSlipMessages: typeof polish = {};
