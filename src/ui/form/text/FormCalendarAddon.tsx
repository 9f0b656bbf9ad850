import { Calendar } from '@/kit/icons';
import { Box } from '@/kit/ui';

/** Marks the field of an expiry date. It opens nothing: a press leads into the field. */
export function FormCalendarAddon() {
  return (
    <Box className="pr-3">
      <Calendar width={20} height={20} />
    </Box>
  );
}
