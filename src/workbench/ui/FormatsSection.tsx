/*
 * Prints sample amounts, odds and dates through the app's own formatters. The dates are reckoned
 * from the current time, so the rows keep showing yesterday, today, tomorrow and a day further
 * off.
 */
import { DATE_FORMATS, useDateFormats } from '@/app/format';
import { useMinute } from '@/kit/clock';
import { Text } from '@/kit/ui';
import { Amount, FormattedOdds } from '@/ui/amount';
import { Sample, Section } from '../Section';

/**
 * Multiplied by the offsets below: -1 gives the moment 86,400,000 ms before `now`, and 5 the one
 * 432,000,000 ms after it.
 */
const DAY_MS = 24 * 60 * 60 * 1000;

export function FormatsSection() {
  const { getFormattedDate } = useDateFormats();
  const now = useMinute();

  return (
    <Section title="Money, odds and dates">
      <Sample label="Amount: Polish, English">
        <Text>
          <Amount value={1234567.5} /> · <Amount value={-1234.567} language="en" />
        </Text>
      </Sample>
      <Sample label="Odds">
        <Text>
          <FormattedOdds value={1.125} /> · <FormattedOdds value="12" />
        </Text>
      </Sample>
      <Sample label="Dates">
        {[-1, 0, 1, 5].map((days) => (
          <Text key={days}>
            {getFormattedDate(now + days * DAY_MS, DATE_FORMATS.FORMAT_DAY_MONTH_YEAR_HH_MM)}
          </Text>
        ))}
      </Sample>
    </Section>
  );
}
