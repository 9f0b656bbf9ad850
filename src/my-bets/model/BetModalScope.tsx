import type { ComponentProps } from 'react';
import { useCloseWhenBetIsGone } from './betModals';
import { MyBetItemPropsProvider } from './MyBetItemProps';
import { type MyBetsProps, MyBetsPropsProvider } from './MyBetsProps';

type Props = MyBetsProps & ComponentProps<typeof MyBetItemPropsProvider>;

/** Modals are drawn outside the card, so they bring its contexts. Another bet starts them afresh. */
export function BetModalScope({ myBetId, variant, children, ...options }: Props) {
  useCloseWhenBetIsGone(myBetId);
  return (
    <MyBetsPropsProvider {...options}>
      <MyBetItemPropsProvider key={myBetId} myBetId={myBetId} variant={variant}>
        {children}
      </MyBetItemPropsProvider>
    </MyBetsPropsProvider>
  );
}
