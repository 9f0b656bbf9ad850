import type { ReactNode } from 'react';
import { ScrollArea } from '@/kit/lists';
import { Box } from '@/kit/ui';
import { PaymentMoneyButtonGroup } from './PaymentMoneyButtonGroup';
import { PaymentMoneyInput } from './PaymentMoneyInput';

interface PaymentFormProps {
  /** The least that can be paid. Nothing while it is not known. */
  minAmount: number | undefined;
  /** What the amount is for: usually one or two buttons. */
  actionComponent: ReactNode;
  /** Keeps the quick amounts and the action at the screen's foot while the rest scrolls. */
  withFixedBottom?: boolean;
  children?: ReactNode;
}

/** The amount, the quick amounts and what to do with them. It needs a `PaymentFormProvider`. */
export function PaymentForm({
  minAmount,
  actionComponent,
  withFixedBottom = false,
  children,
}: PaymentFormProps) {
  if (!withFixedBottom)
    return (
      <Box className="gap-5.5">
        <PaymentMoneyInput />
        <PaymentMoneyButtonGroup minAmount={minAmount} />
        {children}
        {actionComponent}
      </Box>
    );
  return (
    <Box className="flex-1">
      <ScrollArea className="flex-1" contentContainerClassName="gap-5.5 p-4">
        <PaymentMoneyInput />
        {children}
      </ScrollArea>
      <Box className="gap-5.5 border-t border-border bg-background p-4">
        <PaymentMoneyButtonGroup minAmount={minAmount} />
        {actionComponent}
      </Box>
    </Box>
  );
}
