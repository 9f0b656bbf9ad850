import { startTransition, useCallback, useEffect, useLayoutEffect, useState } from 'react';

type Job = () => void;

/**
 * Gives a function that runs jobs, in order, once React has no other render waiting. A store change
 * renders at once and takes along whatever waits, such as a list's next row: one long task in place
 * of two short ones. No job waits longer than `maxWaitMs`, and none runs after the unmount.
 */
export function useBetweenRenders(maxWaitMs: number) {
  const [queue] = useState(() => createQueue(maxWaitMs));
  const [turn, setTurn] = useState(0);
  // React commits a transition after all other renders, so now none is waiting.
  useLayoutEffect(() => queue.run(), [queue, turn]);
  useEffect(() => () => void queue.takeAll(), [queue]);

  return useCallback(
    (job: Job) => {
      queue.add(job);
      startTransition(() => setTurn((before) => before + 1));
    },
    [queue],
  );
}

function createQueue(maxWaitMs: number) {
  const jobs: Job[] = [];
  let timer: ReturnType<typeof setTimeout> | undefined;

  function takeAll() {
    clearTimeout(timer);
    timer = undefined;
    return jobs.splice(0);
  }

  function run() {
    for (const job of takeAll()) job();
  }

  function add(job: Job) {
    jobs.push(job);
    timer ??= setTimeout(run, maxWaitMs);
  }

  return { add, run, takeAll };
}
