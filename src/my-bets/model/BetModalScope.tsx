import { type ComponentProps, useEffect } from 'react';
import { useCloseModal } from '@/kit/modals';
import { MyBetItemPropsProvider } from './MyBetItemProps';
import { type MyBetsProps, MyBetsPropsProvider } from './MyBetsProps';
import { isBetGoneSelector } from './selectors';
import { type MyBetsState, useMyBetsStore } from './store';

type Props = MyBetsProps &
  ComponentProps<typeof MyBetItemPropsProvider> & {
    /**
     * When the modal makes no sense any more, and closes: by default when its bet has left the
     * list.
     */
    isOver?: (state: MyBetsState) => boolean;
  };

/** Modals render outside the card, so they bring its contexts. Another bet starts them afresh. */
export function BetModalScope({ myBetId, variant, children, isOver, ...options }: Props) {
  const hasEnded = useMyBetsStore(isOver ?? isBetGoneSelector(myBetId));
  const close = useCloseModal();

  useEffect(() => {
    if (hasEnded) close();
  }, [hasEnded, close]);

  return (
    <MyBetsPropsProvider {...options}>
      <MyBetItemPropsProvider key={myBetId} myBetId={myBetId} variant={variant}>
        {children}
      </MyBetItemPropsProvider>
    </MyBetsPropsProvider>
  );
}
