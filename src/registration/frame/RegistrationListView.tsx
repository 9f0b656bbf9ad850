import type { ReactNode } from 'react';
import { ScrollViewWithFooter } from '@/footer';

/** What scrolls of a step: all but the header above it and the buttons below. */
export function RegistrationListView({ children }: { children: ReactNode }) {
  return (
    <ScrollViewWithFooter keepsFocusInView className="flex-1" bounces={false}>
      {children}
    </ScrollViewWithFooter>
  );
}
