/*
 * Makes placeholder screens: a factory closes over an optional title key and returns a component
 * for a navigator, and a shared inner component draws the text and a button to the popular screen.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { useUnifiedRouter } from '@/app/router';
import { DASHBOARD_ROUTES } from '@/app/routes';
import { Pending } from '@/kit/icons';
import { Box, Button, Text } from '@/kit/ui';

/** A screen that only says what will be here. Without a title, its stack's layout bears it. */
export function comingSoon(titleKey?: string) {
  // Each call returns a new component type, so call the factory once per screen and outside of
  // render. Otherwise React would mount the screen afresh every time.
  return function ComingSoonScreen() {
    return <ComingSoon titleKey={titleKey} />;
  };
}

function ComingSoon({ titleKey }: { titleKey?: string }) {
  const { t } = useRazoruzuTranslation();
  const router = useUnifiedRouter();
  return (
    <Box className="flex-1 items-center justify-center bg-background px-8" testID="coming-soon">
      <Pending width={90} height={90} />
      {titleKey && (
        <Text as="h1" className="mt-5 text-center text-2xl font-semibold">
          {t(titleKey)}
        </Text>
      )}
      <Text className="mt-2 mb-6 text-center text-muted-foreground">
        {t('vm_core:core.comingSoon.description')}
      </Text>
      <Button variant="outlinePrimary" onPress={() => router(DASHBOARD_ROUTES.POPULAR.navigate)}>
        {t('vm_core:core.comingSoon.goHome')}
      </Button>
    </Box>
  );
}
