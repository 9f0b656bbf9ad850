import type { Browser, Page } from '@playwright/test';

interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  /** On the clock and on the processor, in microseconds. */
  dur?: number;
  tdur?: number;
}

const MARK = 'page-thread';

/** What the page's own thread did while the work ran, from the browser's trace. */
export async function recordTasks(browser: Browser, page: Page, work: () => Promise<unknown>) {
  await browser.startTracing(page, { categories: ['toplevel', 'blink.user_timing'] });
  await page.evaluate(`performance.mark('${MARK}')`);
  await work();
  // Answered only when the page has worked off what was sent to it.
  await page.evaluate('new Promise(requestAnimationFrame)');
  const trace: { traceEvents: TraceEvent[] } = JSON.parse(String(await browser.stopTracing()));

  const mark = trace.traceEvents.find(({ name }) => name === MARK);
  const tasks = trace.traceEvents.filter(
    ({ name, pid, tid }) =>
      name === 'ThreadControllerImpl::RunTask' && pid === mark?.pid && tid === mark.tid,
  );
  if (tasks.length === 0) throw new Error('The trace holds no task of the page.');

  return {
    longestMs: Math.max(...tasks.map(({ dur = 0 }) => dur / 1000)),
    longestOwnMs: Math.max(...tasks.map(({ tdur = 0 }) => tdur / 1000)),
  };
}
