import { isSignedInSelector, useAuthStore } from '@/app/auth';
import { useRazoruzuTranslation } from '@/app/i18n';
import { Box, Button, Text } from '@/kit/ui';

/** Invites a visitor, who may only read, to sign in. The chat's own screen does not show it. @public */
export function ChatLogin({ onSignInButtonPress }: { onSignInButtonPress: () => void }) {
  const { t } = useRazoruzuTranslation();
  if (useAuthStore(isSignedInSelector)) return null;

  return (
    <Box className="gap-2 p-4" testID="nonLoggersSection">
      <Button onPress={onSignInButtonPress} size="big" testID="singInButton">
        {t('vm_core:core.logInLabel')}
      </Button>
      <Text className="text-center text-md text-base-100">{t('sb_chat:nonLoggersInfo')}</Text>
    </Box>
  );
}
