import { createScreen } from '@/testing/createScreen';
import { mount } from '@/testing/mount';
import { useLeaveWhenOver } from './useLeaveWhenOver';

const EVENTS = { missing: null, open: { isClose: false }, closed: { isClose: true } };

const leave = jest.fn();

function Leaver({ id, state }: { id: string; state: string }) {
  useLeaveWhenOver(id, EVENTS[state as keyof typeof EVENTS], leave);
  return null;
}

test.each([
  ['A missing', 0],
  ['A closed', 1],
  ['A missing, A open, A missing', 1],
  ['A open, A closed, A missing, blur, focus', 1],
  ['A open, B missing', 0],
  ['A open, B missing, A missing', 0],
  ['A closed, B closed', 2],
  ['A open, blur, A closed, A missing', 0],
  ['A open, blur, A closed, A missing, focus', 1],
  ['A open, blur, A missing, A open, focus', 0],
])('after "%s" the screen has gone back %i times', async (story, times) => {
  leave.mockClear();
  const screen = createScreen();
  const app = await mount(<></>);

  for (const step of story.split(', ')) {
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
