import { record } from './recorder';
import type * as Phone from './webPages';

// A browser keeps its pages' data itself: those of other origins are out of reach, and what lies
// under our own is the app's.
export const forgetVisits: typeof Phone.forgetVisits = () => record('webPages', 'forgetVisits');

export const deleteCaptures: typeof Phone.deleteCaptures = () =>
  record('webPages', 'deleteCaptures');
