/*
 * A button that opens the calendar's route. Its `label` is a translation key, not finished text,
 * and the caller's classes give it its look and place.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { useUnifiedRouter } from '@/app/router';
import { CALENDAR_ROUTES } from '@/app/routes';
import { Button } from '@/kit/ui';

/** Leads from the home page to the calendar. */
export function CalendarButton({ label, className }: { label: string; className: string }) {
  const { t } = useRazoruzuTranslation();
  const router = useUnifiedRouter();
  return (
    <Button
      onPress={() => router(CALENDAR_ROUTES.CALENDAR.navigate)}
      className={className}
      testID="calendar-card-open"
    >
      {t(label)}
    </Button>
  );
}
