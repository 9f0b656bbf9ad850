import { z } from 'zod';

/**
 * What a feed says of an event, a market or a selection. Any word is taken in: a message that was
 * refused for a new one would leave the old price open. Only "OPEN" lets a price be pressed.
 */
export const Status = z.string().nullish();
