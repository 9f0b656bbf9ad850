import { useEffect, useLayoutEffect, useState } from 'react';
import type { Text } from 'react-native';
import type * as Phone from './fittingText';

export const useFittingRef: typeof Phone.useFittingRef = () => {
  const [text, setText] = useState<Text | null>(null);
  useLayoutEffect(() => fit(text));
  useEffect(() => {
    const room = elementOf(text)?.parentElement;
    if (!room) return undefined;
    const observer = new ResizeObserver(() => fit(text));
    observer.observe(room);
    return () => observer.disconnect();
  }, [text]);
  return setText;
};

const SMALLEST_PERCENT = 40;

const elementOf = (text: Text | null) => text as unknown as HTMLElement | null;

function fit(text: Text | null) {
  const element = elementOf(text);
  // The renderer of component tests lays nothing out.
  if (!element?.style) return;
  const contents = document.createRange();
  // In steps: letters do not shrink as evenly as numbers do.
  for (let percent = 100; percent >= SMALLEST_PERCENT; percent -= 4) {
    element.style.zoom = `${percent}%`;
    // `scrollWidth` is rounded, and the dots come with the first half of a pixel.
    contents.selectNodeContents(element);
    const { width } = contents.getBoundingClientRect();
    if (width <= element.getBoundingClientRect().width) return;
  }
}
