import { InteractionManager } from 'react-native';
import type * as Phone from './lists';

const FRAME_MS = 16;

/** The browser's layout events come from an observer of sizes. */
export const reportsMoves: typeof Phone.reportsMoves = false;

/**
 * Without a deadline the browser's list waits for an idle moment. Under a busy feed none comes,
 * until the rows are in view and have to be mounted all at once.
 */
export const mountRowsOnTime: typeof Phone.mountRowsOnTime = () =>
  InteractionManager.setDeadline(FRAME_MS);

/** The browser's stand-in measures every animated row whenever the list renders. */
export const animatesRowsCheaply: typeof Phone.animatesRowsCheaply = false;
