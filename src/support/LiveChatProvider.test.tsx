/*
 * Renders the provider with different addresses and licences and reads from the chat store whether
 * the chat is offered. Both values must be there; either one empty is enough to withdraw it.
 */
import { render } from '@testing-library/react-native';
import * as endpoints from '@/app/endpoints';
import { useFeaturesStore } from '@/app/flags';
import { useLiveChatStore } from '@/app/liveChat';
import { LiveChatProvider } from './LiveChatProvider';

// A copy, whose members can be replaced.
jest.mock('@/app/endpoints', () => ({
  __esModule: true,
  ...jest.requireActual('@/app/endpoints'),
}));

test.each([
  ['https://help.example', '1234', true],
  ['https://help.example', '', false],
  ['', '1234', false],
])('with the address "%s" and the licence "%s" offered: %s', (origin, licence, isOffered) => {
  jest.replaceProperty(endpoints, 'LIVE_CHAT_ORIGIN', origin);
  // The licence has to count as known here: until the flags have come, the provider offers the
  // chat on the address alone.
  useFeaturesStore.setState({ features: { liveChatLicense: licence }, isLoading: false });
  render(<LiveChatProvider />);
  expect(useLiveChatStore.getState().isOffered).toBe(isOffered);
});
