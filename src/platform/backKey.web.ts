import type * as Phone from './backKey';
import { withCovers } from './backKeyCovers';

const handlers: (() => boolean)[] = [];

/** What the Escape key does in the browser. Tests without a page call it directly. */
export const pressBackKey = () => [...handlers].reverse().some((handler) => handler());

// While capturing, because a focused text field keeps its keys to itself.
globalThis.document?.addEventListener(
  'keydown',
  (event) => event.key === 'Escape' && pressBackKey(),
  { capture: true },
);

export const { onBackKey, coverBackKey }: typeof Phone = withCovers((handler) => {
  handlers.push(handler);
  return () => {
    if (handlers.includes(handler)) handlers.splice(handlers.indexOf(handler), 1);
  };
});
