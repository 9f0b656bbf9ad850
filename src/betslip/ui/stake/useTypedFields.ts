import { useState, useSyncExternalStore } from 'react';
import {
  betSlipMultiwinTicketsCountSelector,
  betSlipStakeSelector,
  type Typed,
  useBetSlipStore,
} from '@/betslip/model';
import { isSameStake } from '@/vocabulary';
import { createTypedField } from './typedField';

export type TypedFields = ReturnType<typeof createTypedFields>;

/** The footer's two fields. The place button reads them, so that it need not wait for the pause. */
export const useTypedFields = () => useState(createTypedFields)[0];

/** What `read` gives, for a component that renders it. */
export function useTyped({ stake, ticketsCount }: TypedFields): Typed {
  return {
    stake: useSyncExternalStore(stake.subscribe, stake.read),
    ticketsCount: useSyncExternalStore(ticketsCount.subscribe, ticketsCount.read),
  };
}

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
