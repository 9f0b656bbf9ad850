import { type ReactNode, useState } from 'react';
import { createRequiredContext, useReadableState } from '@/kit/hooks';
import { useBet } from '../../model/MyBetItemProps';
import { getTarget } from '../rules';

interface TargetForm {
  amount: number;
  setAmount: (amount: number) => void;
  /** What was typed last, perhaps not rendered yet. */
  readAmount: () => number;
  isEdited: boolean;
}

const [FormContext, useTargetForm] = createRequiredContext<TargetForm>('AutoCashoutFormProvider');

export { useTargetForm };

/** Stands around the steps, so that the typed amount survives them. It follows the stored target. */
export function AutoCashoutFormProvider({ children }: { children: ReactNode }) {
  const target = useBet(getTarget) ?? 0;
  const [amount, setAmount, readAmount, followAmount] = useReadableState(target);
  const [followedTarget, setFollowedTarget] = useState(target);

  if (followedTarget !== target) {
    setFollowedTarget(target);
    followAmount(target);
  }

  return (
    <FormContext value={{ amount, setAmount, readAmount, isEdited: amount !== target }}>
      {children}
    </FormContext>
  );
}
