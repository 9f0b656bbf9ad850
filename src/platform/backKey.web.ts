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

let covers = 0;

export const onBackKey: typeof Phone.onBackKey = (handler) =>
  listen(() => covers === 0 && handler());

export const coverBackKey: typeof Phone.coverBackKey = (handler) => {
  covers++;
  const stopListening = listen(() => {
    handler();
    return true;
  });
  return () => {
    covers--;
    stopListening();
  };
};

function listen(handler: () => boolean) {
  handlers.push(handler);
  return () => {
    if (handlers.includes(handler)) handlers.splice(handlers.indexOf(handler), 1);
  };
}
