import { useEffect, useState } from 'react';
import { stillHeld } from '../slip/clearPlacedBet';
import { useBetSlipStore } from '../slip/store';
import { createPlacement, type Placement } from './placement';

let leftBehind: { placement: Placement; isInSlip: boolean } | undefined;

const isPending = (placement: Placement) => placement.getState().outcome.status === 'pending';

/**
 * The placement of one view of the slip. A view that is closed while its bet is on the way leaves
 * it to the next one: else the customer would find the same slip, unaware that it is paid for.
 */
export function useOwnPlacement(isOpen: boolean) {
  const [placement] = useState(inheritOrCreate);

  useEffect(() => {
    if (!isOpen) return undefined;
    leftBehind = undefined;
    placement.setState({ wasLeft: false });
    return () => {
      if (!isPending(placement)) return;
      placement.setState({ wasLeft: true });
      leftBehind = { placement, isInSlip: true };
    };
  }, [placement, isOpen]);

  return placement;
}

function inheritOrCreate() {
  if (leftBehind && (isPending(leftBehind.placement) || leftBehind.isInSlip)) {
    return leftBehind.placement;
  }
  return createPlacement();
}

// Once the bet has left the slip, the same selections picked anew are another bet.
useBetSlipStore.subscribe((slip) => {
  const sent = leftBehind?.placement.getState().sent;
  if (leftBehind && sent && stillHeld(slip, sent).length === 0) leftBehind.isInSlip = false;
});
