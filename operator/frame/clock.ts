/*
 * Keeps a simulated time that moves only through `advance`, which plays the waiting tasks on the
 * way. `after` puts a task into a heap ordered by due time, and running just calls `advance` with
 * the real time that has passed.
 */
import { clearInterval, setInterval } from 'node:timers';

export type Clock = ReturnType<typeof createClock>;
type Task = { dueMs: number; turn: number; run: () => void };

export const SECOND = 1000;
export const MINUTE = 60 * SECOND;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;
const BEAT_MS = 50;

/** The operator's own time. Running is only advancing in small steps, so both play the same story. */
export function createClock(startMs: number) {
  const tasks: Task[] = [];
  let nowMs = startMs;
  let turns = 0;
  let beat: ReturnType<typeof setInterval> | undefined;

  function advance(ms: number) {
    const untilMs = nowMs + ms;
    // The first task is looked up anew each round, since a task may plan another that falls due
    // within the same advance.
    for (let task = tasks[0]; task && task.dueMs <= untilMs; task = tasks[0]) {
      dropFirst(tasks);
      nowMs = task.dueMs;
      task.run();
    }
    nowMs = untilMs;
  }

  function setRunning(running: boolean) {
    clearInterval(beat);
    beat = undefined;
    if (!running) return;
    let lastBeatMs = realMs();
    beat = setInterval(() => {
      const passedMs = realMs() - lastBeatMs;
      // Counts the time really passed, so a late beat is made up for by a longer step.
      lastBeatMs += passedMs;
      advance(passedMs);
    }, BEAT_MS);
  }

  return {
    now: () => nowMs,
    isRunning: () => beat !== undefined,
    after(ms: number, run: () => void) {
      // A negative delay means now, but even then the task waits for the next `advance`.
      insert(tasks, { dueMs: nowMs + Math.max(ms, 0), turn: turns++, run });
    },
    advance,
    setRunning,
  };
}

export function timeText(ms: number) {
  return `${new Date(ms).toISOString().slice(0, 19)}Z`;
}

function realMs() {
  return Math.round(process.uptime() * SECOND);
}

// The tasks are a binary heap: thousands of events each keep a few of them waiting.
function isEarlier(a: Task, b: Task) {
  return a.dueMs === b.dueMs ? a.turn < b.turn : a.dueMs < b.dueMs;
}

function insert(heap: Task[], task: Task) {
  let place = heap.length;
  while (place > 0) {
    const above = (place - 1) >> 1;
    const parent = heap[above];
    if (!parent || isEarlier(parent, task)) break;
    heap[place] = parent;
    place = above;
  }
  heap[place] = task;
}

/**
 * The last task fills the gap at the top and sinks below earlier children; those of place 1 are at
 * 3 and 4.
 */
function dropFirst(heap: Task[]) {
  const last = heap.pop();
  if (!last || heap.length === 0) return;
  let place = 0;
  for (;;) {
    const left = heap[2 * place + 1];
    const right = heap[2 * place + 2];
    const child = left && right && isEarlier(right, left) ? right : left;
    if (!child || isEarlier(last, child)) break;
    heap[place] = child;
    place = 2 * place + (child === left ? 1 : 2);
  }
  heap[place] = last;
}
