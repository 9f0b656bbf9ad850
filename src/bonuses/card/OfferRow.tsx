/*
 * Lays out the lines of an offer card, with the label on the left and the value on the right.
 * OfferRow and StatusRow prepare the value and share Row for the layout.
 */
import type { ReactNode } from 'react';
import { CURRENCY } from '@/app/format';
import { useRazoruzuTranslation } from '@/app/i18n';
import { cn } from '@/kit/styles';
import { Box, Text } from '@/kit/ui';
import { OFFER_SUCCESSFUL_STATUSES } from '../model/vocabulary';

interface OfferRowProps {
  label: string;
  /** The row is left out while this is empty. 0 is not empty. */
  value?: string | number | null;
  /**
   * Adds the currency behind the value, which must come formatted already.
   */
  isMoney?: boolean;
}

export function OfferRow({ label, value, isMoney = false }: OfferRowProps) {
  // Compared one by one because a plain falsy check would also drop 0.
  if (value === undefined || value === null || value === '') return null;
  return (
    <Row label={label}>
      <Text className="max-w-[60%] text-right leading-5">
        {value}
        {isMoney && <Text className="text-base-100"> {CURRENCY.PLN}</Text>}
      </Text>
    </Row>
  );
}

/** How a past offer has ended. */
export function StatusRow({ status }: { status: string }) {
  const { t } = useRazoruzuTranslation();
  // Any status outside the list is coloured as a bad end, an empty one included. The text has its
  // own fallback: t gets "-" as a second key.
  const isGood = OFFER_SUCCESSFUL_STATUSES.includes(status);
  return (
    <Row label={t('vm_common:account.bonuses.item.status')}>
      <Box
        className={cn(
          'max-w-[60%] rounded-sm border px-2',
          isGood ? 'border-success' : 'border-destructive',
        )}
      >
        <Text className={cn('leading-5', isGood ? 'text-success' : 'text-destructive-text')}>
          {t([`vm_common:account.bonuses.item.statuses.${status}`, '-'])}
        </Text>
      </Box>
    </Row>
  );
}

/**
 * The label takes the space that the value leaves, and long values wrap at the 60% set by the
 * callers.
 */
function Row({ label, children }: { label: string; children: ReactNode }) {
  return (
    <Box className="flex-row items-start justify-between gap-4">
      <Text className="flex-1 leading-5 text-base-100">{label}</Text>
      {children}
    </Box>
  );
}
