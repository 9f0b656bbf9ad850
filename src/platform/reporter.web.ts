/*
 * Records the calls, but returns the root component so it can render.
 */
import { createRecorder } from './recorder';
import type * as Phone from './reporter';

export const reporter = createRecorder<typeof Phone.reporter>('reporter', {
  wrapRootComponent: (Root) => Root,
});
