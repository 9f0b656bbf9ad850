import type { ReactNode } from 'react';
import { topModalKeySelector, useModalsStore } from '@/kit/modals';
import { Box, PressShield } from '@/kit/ui';

/** Around the screens: a screen reader must not reach what an open modal covers. */
export function UnderModals({ children }: { children: ReactNode }) {
  const isCovered = useModalsStore((state) => topModalKeySelector(state) !== undefined);
  return (
    // Never flattened, or the phone would move every screen to another parent when a modal opens.
    <Box className="flex-1" collapsable={false} aria-hidden={isCovered}>
      {children}
      {/* The last modal's button may have stood over the tab bar or another bet's cash-out. */}
      <PressShield isShown={!isCovered} />
    </Box>
  );
}
