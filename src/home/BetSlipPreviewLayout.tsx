import type { ReactNode } from 'react';
import { BetSlipPreview } from '@/my-bets';

/** A shared bet's link leads to the home page. The preview stays also when the page fails. */
export function BetSlipPreviewLayout({ children }: { children: ReactNode }) {
  return (
    <>
      <BetSlipPreview />
      {children}
    </>
  );
}
