import { useState } from 'react';
import {
  betSlipMultiwinTicketsCountSelector,
  betSlipStakeSelector,
  useBetSlipStore,
} from '@/betslip/model';
import { isSameStake } from '@/vocabulary';
import { createTypedField } from './typedField';

export type TypedFields = ReturnType<typeof createTypedFields>;

/** The footer's two fields. The place button reads them, so that it need not wait for the pause. */
export const useTypedFields = () => useState(createTypedFields)[0];

function createTypedFields() {
  const { changeStake, changeMultiwinTicketsCount } = useBetSlipStore.getState();
  const stake = createTypedField({
    stored: betSlipStakeSelector,
    isSame: isSameStake,
    write: changeStake,
  });
  const ticketsCount = createTypedField({
    stored: betSlipMultiwinTicketsCountSelector,
    isSame: Object.is,
    write: changeMultiwinTicketsCount,
  });
  return {
    stake,
    ticketsCount,
    read: () => ({ stake: stake.read(), ticketsCount: ticketsCount.read() }),
  };
}
