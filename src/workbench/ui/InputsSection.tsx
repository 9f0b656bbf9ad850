/*
 * Shows the text input in its sizes and layouts, a search field and a pair of switches. The plain
 * inputs are left to keep their own text, while the search field reports to local state that is
 * echoed in its label.
 */
import { useState } from 'react';
import { Box, Text } from '@/kit/ui';
import { Input, SearchInput } from '@/ui/input';
import { Switch } from '@/ui/switch';
import { Sample, Section } from '../Section';

const INSET = { paddingHorizontal: 12 };

export function InputsSection() {
  // The search field is not given this value back; it only reports through `onSearch`, and
  // `onClear` resets the echo.
  const [query, setQuery] = useState('');
  // Drives both switches. The second shows and stores the opposite: turning it on passes `next` as
  // true, stores false, and so turns the first one off.
  const [isOn, setOn] = useState(false);

  return (
    <Section title="Inputs and switch">
      <Sample label="Small, normal, big with an error, stacked, read-only">
        <Input size="small" placeholder="Small" style={INSET} />
        <Input placeholder="Normal" defaultValue="Śląsk Wrocław" style={INSET} />
        <Input isError size="big" placeholder="Big" defaultValue="Żółć" style={INSET} />
        <Input
          addonBefore={<Text className="text-md text-muted-foreground">Stacked</Text>}
          layout="stacked"
          placeholder="Amount"
          size="big"
          stackedAddonAfter={<Text>PLN</Text>}
          style={INSET}
        />
        <Input readOnly placeholder="Read-only" style={INSET} />
      </Sample>
      <Sample label={`Searched for: "${query}"`}>
        <SearchInput onClear={() => setQuery('')} onSearch={setQuery} testID="bench-search" />
      </Sample>
      <Sample label="Switch">
        <Box className="flex-row gap-4 py-2">
          <Switch aria-label="Accept odds changes" onChange={setOn} value={isOn} />
          <Switch aria-label="Its opposite" onChange={(next) => setOn(!next)} value={!isOn} />
        </Box>
      </Sample>
    </Section>
  );
}
