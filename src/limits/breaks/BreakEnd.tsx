import dayjs from 'dayjs';
import type { ComponentProps } from 'react';
import { DATE_FORMATS, useDateFormats } from '@/app/format';
import { useMinute } from '@/kit/clock';
import { AccountSettingsPeriod } from '../confirmation/AccountSettingsPanel';

interface Props extends Omit<ComponentProps<typeof AccountSettingsPeriod>, 'value'> {
  length: number;
  unit: 'hour' | 'month';
}

/** Until when a break would last that began now. It moves on while the customer thinks it over. */
export function BreakEnd({ length, unit, ...period }: Props) {
  const { getFormattedDate } = useDateFormats();
  const end = dayjs(useMinute()).add(length, unit);
  return (
    <AccountSettingsPeriod
      {...period}
      value={getFormattedDate(end, DATE_FORMATS.FORMAT_DAY_MONTH_YEAR_HH_MM_V2, true)}
    />
  );
}
