import type { sb_carousel as polish } from '../pl/sb_carousel';

export const sb_carousel: typeof polish = {};
