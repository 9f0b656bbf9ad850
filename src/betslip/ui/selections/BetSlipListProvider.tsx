import { type ReactNode, useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { createRequiredContext, useDebounced } from '@/kit/hooks';
import { isMobile } from '@/kit/runMode';
import { Box } from '@/kit/ui';
import { ScrollbarContainer } from '@/ui/tabs';
import { useIsCramped } from '../sheet/keyboard';

const [ScrollToEndContext, useBetSlipList] =
  createRequiredContext<() => void>('BetSlipListProvider');

export function BetSlipListProvider({ children }: { children: ReactNode }) {
  const scrollView = useRef<ScrollView>(null);
  const scrollToEnd = useDebounced(() => scrollView.current?.scrollToEnd({ animated: true }));
  const isCramped = useIsCramped();

  // While the keyboard leaves little room, scrolls to the messages at the list's end, which may be
  // about the stake.
  useEffect(() => {
    if (isCramped) scrollToEnd();
  }, [isCramped, scrollToEnd]);

  return (
    <ScrollbarContainer ref={scrollView} isBottomSheet={isMobile} testID="betSlipList">
      <ScrollToEndContext value={scrollToEnd}>
        <Box className="gap-2 p-3">{children}</Box>
      </ScrollToEndContext>
    </ScrollbarContainer>
  );
}

/** For whatever joins the list: brings the list's end into view, once for all that mount together. */
export function useScrollToEndOnMount() {
  const scrollToEnd = useBetSlipList();
  useEffect(() => scrollToEnd(), [scrollToEnd]);
}
