import type { ReactNode } from 'react';
import { useCloseWhenBetIsGone } from './betModals';
import { MyBetItemPropsProvider } from './MyBetItemProps';
import { type MyBetsProps, MyBetsPropsProvider } from './MyBetsProps';

type Props = MyBetsProps & { myBetId: string; children: ReactNode };

/** Modals are drawn outside the card, so they bring its contexts. Another bet starts them afresh. */
export function BetModalScope({ myBetId, children, ...options }: Props) {
  useCloseWhenBetIsGone(myBetId);
  return (
    <MyBetsPropsProvider {...options}>
      <MyBetItemPropsProvider key={myBetId} myBetId={myBetId}>
        {children}
      </MyBetItemPropsProvider>
    </MyBetsPropsProvider>
  );
}
