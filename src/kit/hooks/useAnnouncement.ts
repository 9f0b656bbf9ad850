import { useEffect } from 'react';
import { announce } from '@/platform/announce';

/** Has a screen reader say this, and each other text that takes its place. */
export function useAnnouncement(text: string | undefined): void {
  useEffect(() => {
    if (text) announce(text);
  }, [text]);
}
