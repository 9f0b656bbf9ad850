import type { ReactNode } from 'react';
import { useCloseWhenBetIsGone } from '../model/betModals';
import { MyBetItemPropsProvider } from '../model/MyBetItemProps';
import { MyBetsPropsProvider } from '../model/MyBetsProps';

/** Modals are drawn outside the card, so they bring its contexts. Another bet starts them afresh. */
export function BetModalScope({ myBetId, children }: { myBetId: string; children: ReactNode }) {
  useCloseWhenBetIsGone(myBetId);
  return (
    <MyBetsPropsProvider>
      <MyBetItemPropsProvider key={myBetId} myBetId={myBetId}>
        {children}
      </MyBetItemPropsProvider>
    </MyBetsPropsProvider>
  );
}
