import type { ReactNode } from 'react';
import { createRequiredContext } from '@/kit/hooks';
import type { MyBetSlip } from './schemas';

/** What the cards of one list or modal may do. */
export interface MyBetsProps {
  showDetailsModal?: boolean;
  /** Takes the press on a card in place of the details. */
  onMyBetItemPress?: () => void;
  showCashoutSection?: boolean;
  showBarActionButtons?: boolean;
  shouldNavigateToEvent?: boolean;
  onAddToChatButtonPress?: (myBetId: string) => void;
  /** Somebody else's bet. The cards read it from here, so it never lies among the customer's own. */
  sharedBet?: MyBetSlip;
}

const [MyBetsPropsContext, useMyBetsProps] =
  createRequiredContext<MyBetsProps>('MyBetsPropsProvider');

export { useMyBetsProps };

export function MyBetsPropsProvider(props: MyBetsProps & { children: ReactNode }) {
  // Named one by one, so that new children alone make no new value.
  const { showDetailsModal, showCashoutSection, showBarActionButtons } = props;
  const { shouldNavigateToEvent, onMyBetItemPress, onAddToChatButtonPress, sharedBet } = props;
  const options = {
    showDetailsModal,
    onMyBetItemPress,
    showCashoutSection,
    showBarActionButtons,
    shouldNavigateToEvent,
    onAddToChatButtonPress,
    sharedBet,
  };
  return <MyBetsPropsContext value={options}>{props.children}</MyBetsPropsContext>;
}
