/*
 * Shows the amount and count inputs, with labels that echo what the fields report. Stake and count
 * are kept as the reported text, while the cash-out amount is turned into a number and back on
 * each change. Whether a value is wrong is decided here and passed in as `isError`.
 */
import { useState } from 'react';
import { Box } from '@/kit/ui';
import { AmountInput } from '@/ui/amount-input';
import { CountInput } from '@/ui/count-input';
import { Sample, Section } from '../Section';

const HALF = { flex: 1 };

export function StakeInputsSection() {
  // Starts at 25, apart from the field's `defaultValue` of 10.00, so the two can be told apart on
  // screen.
  const [stake, setStake] = useState('25');
  // Zero is falsy, so it is not written into the field as a digit. The limit itself is allowed:
  // 100 is fine and 100.01 is marked as an error.
  const [cashout, setCashout] = useState(0);
  // Text, so it is converted for the range check: "1" and "20" pass, "0" and "21" are errors. The
  // same bounds are passed as `min` and `max`, and the two places must be changed together.
  const [count, setCount] = useState('1');

  return (
    <Section title="Amount and count">
      <Sample label={`Reported stake: "${stake}"`}>
        <AmountInput
          defaultValue="10.00"
          inputTestID="bench-stake"
          label="Stawka"
          onChangeText={setStake}
          size="big"
          value={stake}
        />
      </Sample>
      <Sample label={`Kept as a number, wrong above 100: ${cashout}`}>
        <AmountInput
          inputTestID="bench-cashout"
          isError={cashout > 100}
          label="Kwota"
          onChangeText={(text) => setCashout(Number(text))}
          value={cashout ? String(cashout) : ''}
        />
      </Sample>
      <Sample label={`Reported count, wrong outside 1 to 20: "${count}"`}>
        <Box className="flex-row gap-2">
          <AmountInput
            label="Stawka na kupon"
            value="1234.5"
            variant="stacked"
            wrapperStyle={HALF}
          />
          <CountInput
            defaultValue="1"
            inputTestID="bench-count"
            isError={Number(count) < 1 || Number(count) > 20}
            label="Liczba kuponów"
            max={20}
            min={1}
            onChangeText={setCount}
            value={count}
            wrapperStyle={HALF}
          />
        </Box>
      </Sample>
      <Sample label="Error, long label and amount">
        <AmountInput isError label="Kwota automatycznej wypłaty" size="big" value="123456789" />
      </Sample>
    </Section>
  );
}
