import { type ReactNode, useEffect } from 'react';
import { Keyboard } from 'react-native';
import { cn } from '@/kit/styles';
import { Box } from '@/kit/ui';

interface Props {
  /** A payment is on its way: what the form shows must stay what was sent. */
  isLocked: boolean;
  children: ReactNode;
}

/** Around the form of a payment. */
export function PaymentFrame({ isLocked, children }: Props) {
  useEffect(() => {
    if (isLocked) Keyboard.dismiss();
  }, [isLocked]);

  return (
    <Box
      className={cn('w-full max-w-[514px] flex-1 self-center', isLocked && 'pointer-events-none')}
    >
      {children}
    </Box>
  );
}
