/*
 * Checks how the hook picks an address, falls back after a failure and recovers, then which box it
 * derives from partial sizes.
 */
import { act, renderHook } from '@testing-library/react-native';
import { View } from 'react-native';
import { useImageState, type ImageSource } from './useImageState';

const cdnUrl = 'https://cdn.test';
const mount = (initialProps: ImageSource) => renderHook(useImageState, { initialProps });

test('a failed picture gives way to its fallback until the source changes or it is retried', () => {
  const { result, rerender } = mount({ cdnUrl, src: '/pl.svg', fallback: '/any.svg' });
  expect(result.current.currentUri).toBe('https://cdn.test/pl.svg');

  // Read `result.current` anew at each step: the handler records the address of the render that
  // made it.
  act(result.current.handleError);
  expect(result.current.currentUri).toBe('https://cdn.test/any.svg');

  // No reset is called here; the recorded failure simply no longer matches the new address.
  rerender({ cdnUrl, src: 'https://other.test/de.svg', fallback: <View /> });
  expect(result.current).toMatchObject({
    currentUri: 'https://other.test/de.svg',
    hasError: false,
  });

  // An element has no address, so the flag is what tells of this fallback.
  act(result.current.handleError);
  expect(result.current.showFallbackComponent).toBe(true);
  act(result.current.retry);
  expect(result.current).toMatchObject({ showFallbackComponent: false, retryCount: 1 });
});

test('an empty source shows the fallback at once', () => {
  const { result } = mount({ cdnUrl, src: '', fallback: '/any.svg' });
  expect(result.current.currentUri).toBe('https://cdn.test/any.svg');
});

// Both sides beat the ratio, and a width of 0 counts as absent: 30 × 2 = 60.
test.each([
  [
    { width: 10, height: 20, aspectRatio: 2 },
    { width: 10, height: 20 },
  ],
  [
    { width: 100, aspectRatio: 2 },
    { width: 100, height: 50 },
  ],
  [
    { width: 0, height: 30, aspectRatio: 2 },
    { width: 60, height: 30 },
  ],
  [{ aspectRatio: 2 }, { aspectRatio: 2 }],
  [{}, { width: '100%' }],
])('the box for %j', (size, box) => {
  expect(mount({ src: '/pl.svg', ...size }).result.current.dimensions).toEqual(box);
});
