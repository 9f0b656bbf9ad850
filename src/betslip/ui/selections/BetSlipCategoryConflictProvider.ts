import { useEffect } from 'react';
import { translate } from '@/app/i18n';
import {
  betSlipCategoryConflictSelector,
  useBetSlipStore,
  useBetSlipStoreWithEq,
} from '@/betslip/model';
import { openModal } from '@/kit/modals';
import { SLIP_MODALS } from '../sheet/modals';

/** Fantasy and regular selections do not mix: the customer has to say which are to stay. */
export function BetSlipCategoryConflictProvider() {
  const conflict = useBetSlipStoreWithEq(betSlipCategoryConflictSelector);

  useEffect(() => {
    if (!conflict) return;
    const { confirmConflictResolution, cancelConflictResolution } = useBetSlipStore.getState();
    openModal(SLIP_MODALS.CONFLICT, {
      header: translate('sb_betSlip:categoryConflictTitle'),
      content: translate('sb_betSlip:categoryConflictMessage', { categoryName: 'Fantasy' }),
      isClosable: false,
      displayOnTop: true,
      actionButtons: [
        {
          children: translate('sb_betSlip:conflictConfirmButton'),
          variant: 'outline',
          onPress: confirmConflictResolution,
          testID: 'conflictConfirmButton',
        },
        {
          children: translate('sb_betSlip:cancelConflictButton'),
          variant: 'outline',
          onPress: cancelConflictResolution,
          testID: 'conflictCancelButton',
        },
      ],
    });
  }, [conflict]);

  return null;
}
