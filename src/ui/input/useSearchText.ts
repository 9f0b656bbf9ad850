import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useReadableState } from '@/kit/hooks';

export type SearchOptions = {
  onSearch?: (text: string) => void;
  /** The text has become empty. */
  onClear?: () => void;
  /** The pause after the last keystroke, in ms. */
  debounceDelay?: number;
  /** A new one replaces the text. */
  initialSearchQuery?: string;
};

/** The text of a search box, searched for when the typing pauses or at once on `submit`. */
export function useSearchText({
  onSearch,
  onClear,
  debounceDelay = 300,
  initialSearchQuery = '',
}: SearchOptions) {
  const [text, setText, readText, followText] = useReadableState(initialSearchQuery);
  const [takenQuery, setTakenQuery] = useState(initialSearchQuery);
  const searched = useRef('');

  if (takenQuery !== initialSearchQuery) {
    setTakenQuery(initialSearchQuery);
    followText(initialSearchQuery);
  }

  const search = () => {
    const latest = readText();
    searched.current = latest;
    if (latest) onSearch?.(latest);
    else onClear?.();
  };
  const searchIfNew = useEffectEvent(() => {
    if (text !== searched.current) search();
  });

  // A starting text was not typed, so there is no pause to wait for.
  useEffect(() => searchIfNew(), []);

  useEffect(() => {
    const timer = setTimeout(() => searchIfNew(), debounceDelay);
    return () => clearTimeout(timer);
  }, [text, debounceDelay]);

  const submit = () => {
    if (readText()) search();
  };
  return { text, setText, submit };
}
