/*
 * Draws one row: a muted label on the left and, on the right, the value, whose text carries the
 * test ID.
 */
import { Box, Text } from '@/kit/ui';

export function Fact({
  label,
  testID,
  value,
}: {
  label: string;
  testID: string;
  value: string | number;
}) {
  return (
    <Box className="flex-row justify-between gap-4">
      <Text className="text-muted-foreground">{label}</Text>
      <Text testID={testID} className="shrink text-right font-semibold">
        {value}
      </Text>
    </Box>
  );
}
