import { useEffect, useState } from 'react';
import { useBetSlipStore } from '../slip/store';
import { createPlacement, type Placement } from './placement';

let leftBehind: { placement: Placement; subId: string } | undefined;

const currentSubId = () => useBetSlipStore.getState().betSlipSubId;
const isPending = (placement: Placement) => placement.getState().outcome.status === 'pending';

/**
 * The placement of one view of the slip. A view that is closed while its bet is on the way leaves
 * it to the next one: else the customer would find the same slip, unaware that it is paid for.
 */
export function useOwnPlacement() {
  const [placement] = useState(inheritOrCreate);

  useEffect(() => {
    leftBehind = undefined;
    return () => {
      if (!isPending(placement)) return;
      placement.setState({ wasLeft: true });
      leftBehind = { placement, subId: currentSubId() };
    };
  }, [placement]);

  return placement;
}

function inheritOrCreate() {
  if (leftBehind && (isPending(leftBehind.placement) || leftBehind.subId === currentSubId())) {
    return leftBehind.placement;
  }
  return createPlacement();
}
