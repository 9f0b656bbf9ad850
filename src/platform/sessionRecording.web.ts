/*
 * Only notes the calls, under `sessionRecording`; each one returns undefined.
 */
import { createRecorder } from './recorder';
import type * as Phone from './sessionRecording';

export const sessionRecording = createRecorder<typeof Phone.sessionRecording>('sessionRecording');
