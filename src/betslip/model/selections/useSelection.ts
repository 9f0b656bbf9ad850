import { useBetSlipStore } from '../slip/store';
import { betSlipAreIdsActiveSelector } from './selectors';

/**
 * An odds button's hold on the slip, for one selection or for the list of a ready-made bet.
 * It subscribes to one boolean, so the button renders only when its own answer changes.
 */
export function useSelection(
  refIds: string | readonly string[],
  isBuilder = false,
  linkedRefId?: string,
  isMarginZero = false,
) {
  const isActive = betSlipAreIdsActiveSelector(
    typeof refIds === 'string' ? [refIds] : refIds,
    isBuilder,
  );
  const isSelectionActive = useBetSlipStore(isActive);

  const toggleSelection = () => {
    const slip = useBetSlipStore.getState();
    // A second tap, because nothing has moved yet, does not take the first one back.
    if (isActive(slip) !== isSelectionActive) return;
    if (typeof refIds === 'string')
      slip.toggleSelection(refIds, isBuilder, linkedRefId, isMarginZero);
    else slip.toggleSelections(refIds, isBuilder);
  };

  return { isSelectionActive, toggleSelection };
}
