import type { ReactNode } from 'react';
import { DATE_FORMATS, useDateFormats } from '@/app/format';
import { useRazoruzuTranslation } from '@/app/i18n';
import { cn } from '@/kit/styles';
import { Box, Text } from '@/kit/ui';
import { type LimitItem, limitTextKey, limitValueText } from '@/limit-rules';
import { useTheme } from '@/ui/theme';

interface LimitRowProps {
  limit: LimitItem;
  className?: string;
  /** The children are a field, which has the title as its own name. */
  isEditing?: boolean;
  /** Says what holds now, which is neither what the field began with nor what it shows. */
  isOvertaken?: boolean;
  children: ReactNode;
}

/** One limit under its title. While a higher one waits, that stands in place of the children. */
export function LimitRow({ limit, className, isEditing, isOvertaken, children }: LimitRowProps) {
  const { t } = useRazoruzuTranslation();
  return (
    <Box className={cn('gap-1', className)} testID={`limit-data-${limit.type.name}`}>
      <Text
        aria-hidden={isEditing && !limit.extended.isPending}
        className="font-bold text-card-foreground"
      >
        {t(limitTextKey(limit, 'label'))}
      </Text>
      {isOvertaken && !limit.extended.isPending && <OvertakenLimit limit={limit} />}
      {limit.extended.isPending ? <PendingLimit limit={limit} /> : children}
    </Box>
  );
}

function OvertakenLimit({ limit }: { limit: LimitItem }) {
  const { t } = useRazoruzuTranslation();
  const { colors } = useTheme().theme;
  const value = limitValueText(limit.currentValue ?? 0, limit.extended.isTimeUnit, t);
  return (
    <Box aria-live="polite">
      <Text style={{ color: colors.status.warning2 }}>
        {t('vm_common:account.limits.changedMeanwhile', { value })}
      </Text>
    </Box>
  );
}

function PendingLimit({ limit }: { limit: LimitItem }) {
  const { t } = useRazoruzuTranslation();
  const { getFormattedDate } = useDateFormats();
  const { colors } = useTheme().theme;
  const { type, extended, currentValue, requestedValue, requestedValidFrom } = limit;
  const valueText = (value: number | null | undefined) =>
    limitValueText(value ?? 0, extended.isTimeUnit, t);
  const text =
    requestedValue && requestedValidFrom
      ? limitTextKey(limit, 'delayedValue')
      : 'vm_common:account.limits.waiting';

  return (
    <Text style={{ color: colors.status.warning2 }} testID={`limitsDataPending-${type.name}`}>
      {t(text, {
        value: valueText(currentValue),
        newValue: valueText(requestedValue),
        day: getFormattedDate(requestedValidFrom, DATE_FORMATS.FORMAT_DAY_IN_SENTENCE, true),
        time: getFormattedDate(requestedValidFrom, DATE_FORMATS.FORMAT_HH_MM, true),
      })}
    </Text>
  );
}
