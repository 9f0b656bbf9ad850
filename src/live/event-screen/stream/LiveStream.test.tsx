/*
 * Follows a stream's web view through repeated losses of its process and then through a change of
 * address. Channels are set in the real results store, so the choice of the player is tested too.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEventResultsStore } from '@/offer/results';
import { eventId } from '@/offer/testing/records';
import { LiveStream } from './LiveStream';

const page = () => screen.queryByLabelText('Transmisja');
const crash = () => fireEvent(page()!, 'renderProcessGone');

function setChannel(url: string) {
  const { clearEventResults, setEventResults } = useEventResultsStore.getState();
  act(() => {
    clearEventResults();
    setEventResults([
      {
        eventId: eventId(1),
        matchInfo: { eventStatus: 'LIVE' },
        fixture: { tvChannels: [{ url }] },
      },
    ]);
  });
}

test('a lost page is started again three times; another address starts the count anew', () => {
  setChannel('https://tv.example/one.html');
  render(<LiveStream eventId={eventId(1)} />);
  for (let loss = 0; loss < 3; loss++) {
    // The page must be neither gone nor the same instance, which proves that a new one was
    // mounted.
    const lost = page();
    crash();
    expect([null, lost].includes(page())).toBe(false);
  }
  // The fourth loss is one too many, and the message takes the page's place.
  crash();
  expect(page()).toBeNull();
  expect(screen.getByText('Transmisja jest chwilowo niedostępna')).toBeTruthy();

  // The video id ends at the quote mark, so only "v1" gets into the frame's address.
  setChannel('https://www.youtube.com/watch?v=v1"><script>');
  expect(page()?.props.source.html).toContain('/embed/v1?autoplay=1');
});
