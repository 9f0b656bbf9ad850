import dayjs from 'dayjs';
import Calendar, { type DateType } from 'react-native-ui-datepicker';
import { useLanguage } from '@/app/i18n';
import { useLatest } from '@/kit/hooks';
import { cn } from '@/kit/styles';
import { Box } from '@/kit/ui';
import { Chevron } from '../chevron';
import { createThemedStyles } from '../theme';

const MONDAY = 1;
const ARROWS = { IconPrev: <Chevron direction="left" />, IconNext: <Chevron direction="right" /> };

/** Times are in milliseconds; only their local day counts. */
interface DatePickerProps {
  date: number;
  minDate?: number;
  maxDate?: number;
  /** Hears the local midnight at which the picked day begins. */
  onChange: (date: number) => void;
  disabled?: boolean;
  testID?: string;
}

/** A month's calendar on which one day is picked. */
export function DatePicker(props: DatePickerProps) {
  const { date, minDate, maxDate, disabled = false, testID } = props;
  const styles = useStyles();
  const language = useLanguage();
  // The calendar keeps calling the first handler that it was given.
  const latest = useLatest(props);

  function pick(picked: { date: DateType }) {
    if (latest.current.disabled) return;
    latest.current.onChange(dayjs(picked.date).startOf('day').valueOf());
  }

  return (
    <Box
      role="group"
      aria-disabled={disabled}
      className={cn(disabled && 'opacity-50')}
      style={{ pointerEvents: disabled ? 'none' : 'auto' }}
      testID={testID}
    >
      <Calendar
        mode="single"
        date={noonOf(date)}
        minDate={noonOf(minDate)}
        maxDate={noonOf(maxDate)}
        onChange={pick}
        locale={language}
        firstDayOfWeek={MONDAY}
        containerHeight={265}
        components={ARROWS}
        styles={styles}
      />
    </Box>
  );
}

// The calendar passes its dates through `Intl`, where an engine may write midnight as 24:00 and so
// mark the next day. It also takes the time 0 for no date.
function noonOf(time: number | undefined) {
  return time === undefined ? undefined : dayjs(time).startOf('day').hour(12).valueOf();
}

const useStyles = createThemedStyles(({ colors, fonts, radius }) => {
  const cell = { borderRadius: radius.sm };
  const label = { ...fonts.default, textTransform: 'capitalize' } as const;
  const caption = { ...label, fontWeight: '600' } as const;
  const selector = { paddingHorizontal: 4, paddingVertical: 10 };
  const selected = { backgroundColor: colors.brandYellow };
  const selectedLabel = { color: colors.dark800, fontWeight: '600' } as const;
  return {
    button_prev: { padding: 8 },
    button_next: { padding: 8 },
    month_selector: selector,
    month_selector_label: caption,
    year_selector: selector,
    year_selector_label: caption,
    weekday_label: { ...fonts.bodyMedium, color: colors.dark100, textTransform: 'capitalize' },
    day: cell,
    day_label: label,
    month: cell,
    month_label: label,
    year: cell,
    year_label: label,
    today: { borderWidth: 1, borderColor: colors.divider1 },
    disabled_label: { color: colors.dark200 },
    selected,
    selected_label: selectedLabel,
    selected_month: selected,
    selected_month_label: selectedLabel,
    selected_year: selected,
    selected_year_label: selectedLabel,
  };
});
