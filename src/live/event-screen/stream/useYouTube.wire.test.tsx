/*
 * Runs the hook against a test operator that answers its gateway calls, and checks both the video
 * and the requests behind it. The later tests change the address during or after a look-up, where
 * an old answer could be taken for the new one.
 */
import { eventually, mount, pause } from '@/testing/mount';
import { withOperator } from '@/testing/operator';
import { useYouTube } from './useYouTube';

const operator = withOperator();
const LOOK_UPS = '/online-api/v1/youtube';

/**
 * Gets the hook's result at each render, so its last call holds what would be playing now.
 */
const shown = jest.fn<void, [string | undefined]>();
const playing = () => shown.mock.lastCall?.[0];

function Video({ path }: { path: string }) {
  shown(useYouTube(`https://www.youtube.com${path}`));
  return null;
}

/**
 * Replaces the answer to one live stream request; the next one is answered as usual.
 */
const answerStream = (answer: { body?: unknown; delay?: number; status?: number }) =>
  operator.control.fail({ method: 'GET', path: `${LOOK_UPS}/live-stream-id`, times: 1, ...answer });

test.each([
  ['/watch?v=v1', []],
  ['/channel/UC7', [{ channelId: 'UC7' }]],
  ['/@arena', [{ handle: 'arena' }, { channelId: 'UC1' }]],
])('%s plays after the look-ups %j', async (path, queries) => {
  await mount(<Video path={path} />);
  await eventually(() => expect(playing()).toBe('v1'));
  expect((await operator.control.requests()).map(({ query }) => query)).toEqual(queries);
});

test("a slow look-up does not bring another address's video", async () => {
  await answerStream({ body: { liveStreamId: 'slow' }, delay: 300 });
  const video = await mount(<Video path="/channel/UC7" />);
  // The first request must have arrived before the address changes, or the slow answer could go to
  // UC8.
  await eventually(async () => expect(await operator.control.requests()).toHaveLength(1));
  await video.update(<Video path="/channel/UC8" />);
  await eventually(() => expect(playing()).toBe('v1'));
  // Longer than the 300 ms delay, so the late answer has had its time to do harm.
  await pause(400);
  expect(playing()).toBe('v1');
});

test('a failed look-up leaves no earlier video playing', async () => {
  const logged = jest.spyOn(console, 'error').mockImplementation(() => {});
  const video = await mount(<Video path="/channel/UC7" />);
  await eventually(() => expect(playing()).toBe('v1'));

  await answerStream({ status: 500 });
  await video.update(<Video path="/channel/UC8" />);
  // Checked before the failure is logged and again after it: UC7's video must go as soon as the
  // address changes.
  expect(playing()).toBeUndefined();
  await eventually(() =>
    expect(logged).toHaveBeenCalledWith('Failed to fetch live stream ID', expect.anything()),
  );
  expect(playing()).toBeUndefined();
  logged.mockRestore();
});
