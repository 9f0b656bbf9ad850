import type * as Phone from './analytics';
import { createRecorder } from './recorder';

export const analytics = createRecorder<typeof Phone.analytics>('analytics');
