import { useSelection } from '@/betslip/model';
import { useCloseModal } from '@/kit/modals';
import { OddsButton, type OddsButtonProps } from '@/ui/odds-button';
import type { RefID } from '@/vocabulary';
import { useIsInDetails } from './readyBets';

interface Props extends Pick<OddsButtonProps, 'odds' | 'additionalText' | 'buttonStyle'> {
  refIds: RefID | readonly RefID[];
  /** Whether the card says of each leg what is bet on. Otherwise the button is locked. */
  isNamed: boolean;
  isBuilder?: boolean;
  /** Runs before the legs go on the slip; not when they are taken off. */
  onAdd?: () => void;
  /** The caption's; those of button and price begin with it. */
  testID: string;
}

/** Puts all legs of a ready-made bet on the slip or takes them off, and closes its details. */
export function ReadyBetButton({ refIds, isNamed, isBuilder, onAdd, testID, ...look }: Props) {
  const { isSelectionActive, toggleSelection } = useSelection(refIds, isBuilder);
  const isInDetails = useIsInDetails();
  const closeDetails = useCloseModal();

  function press() {
    if (!isSelectionActive) onAdd?.();
    toggleSelection();
    if (isInDetails) closeDetails();
  }

  return (
    <OddsButton
      {...look}
      isLocked={!isNamed}
      active={isSelectionActive}
      onPress={press}
      testID={`${testID}-button`}
      oddsTestID={`${testID}-odds`}
      additionalTextTestID={testID}
    />
  );
}
