/*
 * Checks that the analytics SDK gets events regardless of consent, and the social one only those
 * sent after it. The consent is module state that is never reset, so "before" has to be sent
 * first.
 */
import { recordedCalls } from '@/platform/recorder';
import { sendEvent } from './sendEvent';
import { socialAnalytics } from './social';

const namesSentTo = (sdk: string) => recordedCalls(sdk, 'logEvent').map(({ args }) => args[0]);

test('the social SDK gets events only once the customer has consented', async () => {
  sendEvent('before');
  await socialAnalytics.startTracking();
  sendEvent('after');

  expect(namesSentTo('analytics')).toEqual(['before', 'after']);
  expect(namesSentTo('socialAnalytics')).toEqual(['after']);
});
