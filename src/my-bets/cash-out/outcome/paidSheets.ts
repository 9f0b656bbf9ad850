import { useModalsStore } from '@/kit/modals';

const PREFIX = 'cashout-success';

let count = 0;

/** Each success has a sheet of its own: two can come together. */
export const nextPaidKey = () => `${PREFIX} ${++count}`;

const isOneOpen = () => useModalsStore.getState().modals.some(({ key }) => key.startsWith(PREFIX));

/** Runs `tell` once the customer has put away the success that they may be reading. */
export function afterPaidSheets(tell: () => void) {
  if (!isOneOpen()) return tell();
  const stop = useModalsStore.subscribe(() => {
    if (isOneOpen()) return;
    stop();
    tell();
  });
}
