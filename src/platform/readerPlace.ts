import type { GestureResponderEvent, View, ViewProps } from 'react-native';
import { moveReaderTo } from './readerFocus';

let place: View | undefined;

const onClickCapture = ({ target }: GestureResponderEvent) => {
  place = target as unknown as View;
};

/**
 * For the views around everything that can be pressed. On the phone only a screen reader and a
 * keyboard make clicks; a finger makes touches.
 */
export const NOTES_READER_PLACE = { onClickCapture } as ViewProps;

/** Where a screen reader is, as a way back there. */
export function getReaderReturn(): () => void {
  const before = place;
  return () => before && moveReaderTo(before);
}
