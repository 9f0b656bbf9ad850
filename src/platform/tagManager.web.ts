/*
 * Starts no tag manager: `start` is merely recorded with its container id.
 */
import { createRecorder } from './recorder';
import type * as Phone from './tagManager';

export const tagManager = createRecorder<typeof Phone.tagManager>('tagManager');
