/*
 * Plays short stories of an event's states and of the screen's focus, and counts how often the
 * hook goes back. Each story is a line of steps, run in order on one mounted app, so what the hook
 * remembers carries over from step to step.
 */
import { createScreen } from '@/testing/createScreen';
import { mount } from '@/testing/mount';
import { useLeaveWhenOver } from './useLeaveWhenOver';

const VISITS = {
  /** Without an answer, be it the first one or that of a return. */
  awaited: { isKnown: false, isClosed: false },
  open: { isKnown: true, isClosed: false },
  closed: { isKnown: true, isClosed: true },
  /** Taken out of the offer at the final whistle. */
  over: { isKnown: false, isClosed: true },
};

/**
 * One function for all renders, so a changed callback does not run the effect again.
 */
const leave = jest.fn();

function Leaver({ id, state }: { id: string; state: string }) {
  useLeaveWhenOver(id, VISITS[state as keyof typeof VISITS], leave);
  return null;
}

// "A over" alone stays, as the event was never seen; "A closed, B closed" leaves twice, as a new
// id starts afresh.
test.each([
  ['A awaited', 0],
  ['A closed', 1],
  ['A over', 0],
  ['A awaited, A open, A over', 1],
  ['A open, A awaited, A open', 0],
  ['A open, A awaited, A over', 1],
  ['A open, A closed, A over, blur, focus', 1],
  ['A open, B awaited', 0],
  ['A open, B awaited, A awaited', 0],
  ['A closed, B closed', 2],
  ['A open, blur, A closed, A over', 0],
  ['A open, blur, A closed, A over, focus', 1],
  ['A open, blur, A awaited, A open, focus', 0],
])('after "%s" the screen has gone back %i times', async (story, times) => {
  leave.mockClear();
  const screen = createScreen();
  const app = await mount(<></>);

  for (const step of story.split(', ')) {
    // A focus step is a single word and is also the name of the screen's method.
    const [id = '', state = ''] = step.split(' ');
    if (step === 'blur' || step === 'focus') screen[step]();
    else
      await app.update(
        <screen.Screen>
          <Leaver id={id} state={state} />
        </screen.Screen>,
      );
  }
  expect(leave).toHaveBeenCalledTimes(times);
});
