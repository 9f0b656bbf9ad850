import type * as Phone from './backKey';

const handlers: (() => boolean)[] = [];

/** What the Escape key does in the browser. Tests without a page call it directly. */
export const pressBackKey = () => [...handlers].reverse().some((handler) => handler());

// While capturing, because a focused text field keeps its keys to itself.
globalThis.document?.addEventListener(
  'keydown',
  (event) => event.key === 'Escape' && pressBackKey(),
  { capture: true },
);

export const onBackKey: typeof Phone.onBackKey = (handler) => {
  const entry = () => handler();
  handlers.push(entry);
  return () => {
    if (handlers.includes(entry)) handlers.splice(handlers.indexOf(entry), 1);
  };
};
