/*
 * Shows a customer with an incomplete account a bordered box with a title, a text and a button
 * that opens the profile route. For everyone else it renders nothing, margins included, so the
 * sections below move up.
 */
import { useIsAccountIncomplete } from '@/account';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useUnifiedRouter } from '@/app/router';
import { USER_ROUTES } from '@/app/routes';
import { Box, Text } from '@/kit/ui';
import { Button } from '@/ui/button';

/** Sends a customer whose account is not active yet to what is still missing. */
export function KycInfo() {
  const { t } = useRazoruzuTranslation();
  const router = useUnifiedRouter();
  // Comes after the other two hooks, so that the early return skips none and their order is the
  // same at each render.
  if (!useIsAccountIncomplete()) return null;

  return (
    <Box className="mx-2 mt-2 gap-2 rounded-sm border border-primary p-4" testID="kyc-info">
      <Text as="h2" className="text-xl font-semibold text-primary">
        {t('vm_core:core.accountStatus.completeRegistration.title')}
      </Text>
      <Text className="leading-5 text-card-foreground">
        {t('vm_core:core.accountStatus.completeRegistration.content')}
      </Text>
      <Button
        title={t('vm_core:core.accountStatus.completeRegistration.button')}
        onPress={() => router(USER_ROUTES.PROFILE.navigate)}
      />
    </Box>
  );
}
