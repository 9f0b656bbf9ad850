import { fireEvent, render, screen } from '@testing-library/react-native/pure';
import { Profiler, type ReactElement } from 'react';
import type { ReactTestInstance } from 'react-test-renderer';
import { pause } from '@/testing/mount';
import { expectNoFaults, noteBareTexts } from './guards';
import { outside } from './outside';

/** Long enough for a busy machine that still has to compile the screen. */
const PATIENCE_MS = 60_000;
const POLL_MS = 50;

afterEach(expectNoFaults);
afterAll(async () => {
  screen.unmount();
  await pause();
});

/** Mounts under the guards: every commit is searched for bare texts, also one that does not last. */
export function mountOnPhone(element: ReactElement) {
  let isDue = false;
  function searchSoon() {
    if (isDue) return;
    isDue = true;
    queueMicrotask(() => {
      isDue = false;
      noteBareTexts(screen.toJSON());
    });
  }
  render(
    <Profiler id="phone" onRender={searchSoon}>
      {element}
    </Profiler>,
  );
}

let isOneStory = false;

/** Each step goes on where the one before has stopped, so a failure ends them all. */
export function tellOneStory() {
  isOneStory = true;
}

type Find = () => ReactTestInstance | null | undefined;

/**
 * Waits, in real time, until the look finds something or holds. Look with `queryBy…`: a `getBy…`
 * that fails prints the whole app first, which leaves the app no time to go on.
 */
export async function until<Found>(look: () => Found | Promise<Found>) {
  if (isOneStory && outside.failedStep) throw notTried(outside.failedStep);
  const deadline = performance.now() + PATIENCE_MS;
  for (;;) {
    const found = await look();
    if (found) return found;
    // What went wrong says more than what it kept from happening.
    expectNoFaults();
    if (performance.now() > deadline) {
      throw new Error(`Waited in vain for ${String(look)}\nThe texts were: ${shownTexts()}`);
    }
    await pause(POLL_MS);
  }
}

/** One line, without a stack: what the log is read for is the cause. */
function notTried(failedStep: string) {
  const message = `Not tried: "${failedStep}" has failed`;
  return Object.assign(new Error(message), { stack: message });
}

export async function press(find: Find) {
  await until(() => find()?.props.accessibilityState?.disabled !== true && find());
  fireEvent.press(find()!, { stopPropagation() {}, preventDefault() {} });
  await pause();
}

export async function type(find: Find, text: string) {
  fireEvent.changeText(await until(find), text);
  await pause();
}

function shownTexts() {
  const children = screen.queryAllByText(/./).flatMap((text) => text.props.children);
  return children.filter((child) => typeof child === 'string').join(' | ');
}
