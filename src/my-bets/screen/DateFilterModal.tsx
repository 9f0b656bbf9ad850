import { useState } from 'react';
import { tokenSelector, useAuthStore } from '@/app/auth';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useToday } from '@/kit/clock';
import { useReadableState } from '@/kit/hooks';
import { cn } from '@/kit/styles';
import { Box, Text, TouchableView } from '@/kit/ui';
import { DatePicker } from '@/ui/date-picker';
import { Filters } from '@/ui/icons';
import { Modal } from '@/ui/modal';
import { type DateRange, getRange } from './dateRange';
import { useDayText } from './useDayText';

export const DATE_FILTER_MODAL_KEY = 'MyBetsCalendarDatePickerMobile';

const ENDS = ['from', 'to'] as const;

interface Props {
  /** The ends that are chosen so far. */
  dates: Partial<DateRange>;
  /** Gets the ends that were picked. */
  onApply: (picked: Partial<DateRange>) => void;
  /** Hears of each day that is picked, applied or not. */
  onChange?: (range: DateRange) => void;
}

/** Picks the first and the last day. Nothing changes on the list until the results are asked for. */
export function DateFilterModal({ dates, onApply, onChange }: Props) {
  const { t } = useRazoruzuTranslation();
  const dayText = useDayText();
  const token = useAuthStore(tokenSelector);
  const today = useToday();
  const [picked, setPicked, readPicked] = useReadableState<Partial<DateRange>>({});
  const range = getRange({ ...dates, ...picked }, today);
  const [selected, setSelected] = useState<keyof DateRange>();
  const period = ENDS.map((end) => `${t(`sb_myBets:${end}`)} ${dayText(range[end])}`).join(' ');

  function pick(day: number) {
    if (!selected) return;
    const next = { ...readPicked(), [selected]: day };
    setPicked(next);
    onChange?.(getRange({ ...dates, ...next }, today));
  }

  const content = (
    <Box className="gap-3">
      <Text className="text-base-100">
        {`${t('sb_myBets:date')} `}
        <Text>{`(${period})`}</Text>
      </Text>
      <Box className="flex-row gap-2">
        {ENDS.map((end) => (
          <TouchableView
            key={end}
            aria-pressed={end === selected}
            onPress={() => setSelected(end)}
            className={cn(
              'min-h-12 flex-1 justify-center rounded-sm border bg-black px-3',
              end === selected ? 'border-primary' : 'border-border',
            )}
            testID={`${end}DateInput`}
          >
            <Text className="text-md text-base-100 capitalize">{t(`sb_myBets:${end}`)}</Text>
            <Text>{dayText(range[end])}</Text>
          </TouchableView>
        ))}
      </Box>
      <DatePicker
        // A new calendar for each end, so that it opens on the month of that end.
        key={selected}
        disabled={!selected}
        date={selected ? range[selected] : today}
        minDate={selected === 'to' ? range.from : 0}
        maxDate={selected === 'from' ? range.to : today}
        onChange={pick}
        testID="datePicker"
      />
    </Box>
  );

  return (
    <Modal
      header={t('sb_myBets:filters')}
      icon={<Filters width={18} />}
      content={content}
      contentClassName="pb-0"
      actionButtons={[
        {
          children: t('sb_myBets:showResults'),
          size: 'big',
          onPress: () => token && onApply(readPicked()),
          testID: 'showResultsButton',
        },
      ]}
    />
  );
}
