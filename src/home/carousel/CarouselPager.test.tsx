/*
 * Checks that the accessibility actions of a banner bring its neighbour to the front and that the
 * screen reader's focus moves there.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { showRows } from '@/event-items/testing/showRows';
import { CarouselPager } from './CarouselPager';
import { CarouselDataResponse } from './schemas';
import { written } from './testing';

const banners = CarouselDataResponse.parse(
  ['One', 'Two', 'Three'].map((text) => written({ id: text, body: { firstLine: { text } } })),
);

test("a screen reader's action turns the banners, and the reader goes along", async () => {
  jest.useFakeTimers();
  const focus = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockReturnValue();
  showRows(<CarouselPager banners={banners} />);

  // The steps share one mounted pager, so each begins where the last one ended: One, Two, One, and
  // then back past the start to Three.
  for (const [turn, from, to] of [
    ['next', 'One', 'Two'],
    ['previous', 'Two', 'One'],
    ['previous', 'One', 'Three'],
  ] as const) {
    const nativeEvent = { actionName: turn };
    fireEvent(screen.getByLabelText(from), 'accessibilityAction', { nativeEvent });
    // The glide, and then the pause before the reader follows.
    for (const ms of [600, 600]) await act(() => jest.advanceTimersByTimeAsync(ms));
    // The last call must have focused the banner now in front, known by its label.
    expect(focus.mock.lastCall).toMatchObject([{ props: { 'aria-label': to } }, 'focus']);
  }
  jest.useRealTimers();
});
