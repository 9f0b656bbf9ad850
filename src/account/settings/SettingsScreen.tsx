import { useUnifiedRouter } from '@/app/router';
import { SETTINGS_ROUTES } from '@/app/routes';
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { Box } from '@/kit/ui';
import { NavigationButton } from '@/layouts';
import { ConsentsScreen } from './ConsentsScreen';

const { CONSENTS, LIMITS, ACCOUNT_SETTINGS } = SETTINGS_ROUTES;

/** The way to the settings' pages. A wide screen has it in its menu, and shows the first page. */
export function SettingsScreen() {
  const router = useUnifiedRouter();
  const isNarrow = useResponsiveView(BreakpointsQuery.isMobile);
  if (!isNarrow) return <ConsentsScreen />;

  return (
    <Box className="gap-4">
      {[CONSENTS, LIMITS, ACCOUNT_SETTINGS].map((entry) => (
        <NavigationButton key={entry.id} {...entry} onPress={() => router(entry.navigate)} />
      ))}
    </Box>
  );
}
