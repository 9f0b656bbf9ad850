import { Box } from '@/kit/ui';
import { Calendar } from '@/ui/icons';

/** Marks the field of an expiry date. It opens nothing: a press leads into the field. */
export function FormCalendarAddon() {
  return (
    <Box className="pr-3">
      <Calendar width={20} height={20} />
    </Box>
  );
}
