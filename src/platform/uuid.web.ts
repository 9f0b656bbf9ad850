/*
 * Gives the same kind of UUID through the browser's built-in `crypto` object.
 */
import type * as Phone from './uuid';

export const generateUUID4: typeof Phone.generateUUID4 = () => crypto.randomUUID();
