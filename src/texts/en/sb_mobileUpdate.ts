import type { sb_mobileUpdate as polish } from '../pl/sb_mobileUpdate';

export const sb_mobileUpdate: typeof polish = {};
