import { type ReactNode, useState } from 'react';
import { createRequiredContext } from '@/kit/hooks';
import { useBet } from '../../model/MyBetItemProps';
import { getTarget } from '../rules';

interface TargetForm {
  amount: number;
  setAmount: (amount: number) => void;
  isEdited: boolean;
}

const [FormContext, useTargetForm] = createRequiredContext<TargetForm>('AutoCashoutFormProvider');

export { useTargetForm };

/** Stands around the steps, so that the typed amount survives them. It follows the stored target. */
export function AutoCashoutFormProvider({ children }: { children: ReactNode }) {
  const target = useBet(getTarget) ?? 0;
  const [amount, setAmount] = useState(target);
  const [followedTarget, setFollowedTarget] = useState(target);

  if (followedTarget !== target) {
    setFollowedTarget(target);
    setAmount(target);
  }

  return (
    <FormContext value={{ amount, setAmount, isEdited: amount !== target }}>{children}</FormContext>
  );
}
