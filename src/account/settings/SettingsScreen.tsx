import { useUnifiedRouter } from '@/app/router';
import { SETTINGS_ROUTES } from '@/app/routes';
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { Box } from '@/kit/ui';
import { NavigationButton } from '@/layouts';
import { ConsentsScreen } from './ConsentsScreen';

const { CONSENTS, LIMITS, ACCOUNT_SETTINGS } = SETTINGS_ROUTES;

/** The way to the settings' pages. A wide screen shows the first of them under the way to the others. */
export function SettingsScreen() {
  const router = useUnifiedRouter();
  const isNarrow = useResponsiveView(BreakpointsQuery.isMobile);
  const tileOf = (entry: (typeof SETTINGS_ROUTES)[keyof typeof SETTINGS_ROUTES]) => (
    <NavigationButton key={entry.id} {...entry} onPress={() => router(entry.navigate)} />
  );

  if (isNarrow)
    return <Box className="gap-4">{[CONSENTS, LIMITS, ACCOUNT_SETTINGS].map(tileOf)}</Box>;
  return (
    <Box className="gap-6">
      <Box className="flex-row gap-4">{[LIMITS, ACCOUNT_SETTINGS].map(tileOf)}</Box>
      <ConsentsScreen />
    </Box>
  );
}
