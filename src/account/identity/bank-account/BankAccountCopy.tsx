/*
 * Makes a button of whatever shows an account number: a press puts the digits on the clipboard and
 * confirms it with a toast. The copied text comes from the `bankAccount` prop, not from the
 * children, so the two may be spaced differently.
 */
import type { ReactNode } from 'react';
import { cn } from '@/kit/styles';
import { showToast } from '@/kit/toasts';
import { TouchableView } from '@/kit/ui';
import { Clipboard } from '@/platform/clipboard';
import { Copy } from '@/ui/icons';

interface BankAccountCopyProps {
  /** Nothing renders without it. */
  bankAccount?: string;
  className?: string;
  testID?: string;
  /** What is shown of the number. */
  children: ReactNode;
}

/** A press copies the number's digits, as banks take them. */
export function BankAccountCopy({
  bankAccount,
  className,
  testID,
  children,
}: BankAccountCopyProps) {
  if (!bankAccount) return null;

  async function copy(number: string) {
    // Letters go as well as spaces and dashes: "PL 94 0000-1234" is copied as "9400001234",
    // without its country code.
    const isCopied = await Clipboard.writeText(number.replace(/\D/g, ''));
    if (isCopied) showToast.info('vm_common:account.alerts.copiedBankAccountNumber');
  }

  return (
    <TouchableView
      role="button"
      onPress={() => void copy(bankAccount)}
      className={cn('min-h-11 flex-row items-center gap-2', className)}
      testID={testID}
    >
      {children}
      <Copy width={20} height={20} />
    </TouchableView>
  );
}
