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

const elementOf = (text: Text | null) => text as unknown as HTMLElement | null;

function fit(text: Text | null) {
  const element = elementOf(text);
  if (!element) return;
  element.style.zoom = '';
  const { clientWidth, scrollWidth } = element;
  // Rounded down: a pixel too much, and the text ends in dots.
  if (scrollWidth > clientWidth) {
    element.style.zoom = String(Math.floor((100 * clientWidth) / scrollWidth) / 100);
  }
}
