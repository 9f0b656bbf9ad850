/*
 * Titles the virtual sports screens with the translated name of their dashboard route, and asks
 * the unified router to go back on a back press.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { useUnifiedRouter } from '@/app/router';
import { DASHBOARD_ROUTES } from '@/app/routes';
import { ScreenHeader } from '@/ui/header';

export function VirtualSportsHeader() {
  const { t } = useRazoruzuTranslation();
  const router = useUnifiedRouter();
  return (
    <ScreenHeader
      testID="virtual-sports-header"
      title={t(DASHBOARD_ROUTES.VIRTUAL_SPORTS.name)}
      onBackPress={() => router({ back: true })}
    />
  );
}
