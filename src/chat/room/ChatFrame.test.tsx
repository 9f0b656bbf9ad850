/*
 * Feeds navigation events to the web view of a rendered ChatFrame to see which addresses leave the
 * page mounted and which bring a new one.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useFeaturesStore } from '@/app/flags';
import { ThemeProvider } from '@/ui/theme';
import { ChatFrame } from './ChatFrame';

const findPage = () => screen.UNSAFE_getByType('WebView' as never);
const show = (url: string) =>
  fireEvent(findPage(), 'navigationStateChange', { nativeEvent: { url }, url });

test('a room comes back when a posted link has loaded in its place', () => {
  useFeaturesStore.setState({ features: { watchersApiKey: 'k1' } });
  render(<ChatFrame roomId="general" />, { wrapper: ThemeProvider });
  const room = findPage();
  const { uri } = room.props.source;

  // The page may rewrite its own address.
  for (const own of [uri, `${uri}#message-7`, new URL('/general', uri).href]) show(own);
  expect(findPage()).toBe(room);

  // This origin differs from the room's, so the frame ends the run and mounts another page, which
  // starts from the same address.
  show('https://evil.example/');
  expect(findPage()).not.toBe(room);
  expect(findPage().props.source).toEqual({ uri });
});
