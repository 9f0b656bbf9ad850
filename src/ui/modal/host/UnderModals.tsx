import type { ReactNode } from 'react';
import { topModalKeySelector, useModalsStore } from '@/kit/modals';
import { Box, ScreensShield } from '@/kit/ui';
import { NOTES_READER_PLACE } from '@/platform/readerPlace';

/** Around the screens: neither a screen reader nor a keyboard reaches what a modal covers. */
export function UnderModals({ children }: { children: ReactNode }) {
  const isCovered = useModalsStore((state) => topModalKeySelector(state) !== undefined);
  return (
    <Box className="flex-1" isCovered={isCovered} {...NOTES_READER_PLACE}>
      {children}
      {/* When the last modal closes, the second half of a double tap on its button must not reach
          the tab bar or another bet's cash-out. */}
      <ScreensShield isShown={!isCovered} />
    </Box>
  );
}
