/*
 * Two independent parts share one column: the timer fetches its own data, while the button takes
 * both its action and its loading state from useSignOut. Callers choose only the button's variant
 * and size.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { Box } from '@/kit/ui';
import { useSignOut } from '@/session';
import { Button, type ButtonProps } from '@/ui/button';
import { ActivityTimer } from './ActivityTimer';

interface LogoutButtonProps {
  buttonVariant?: ButtonProps['variant'];
  size?: ButtonProps['size'];
}

/** Today's time signed in, over the button that signs out. */
export function LogoutButton({ buttonVariant = 'outlineWhite', size = 'big' }: LogoutButtonProps) {
  const { t } = useRazoruzuTranslation();
  // isPending becomes the button's loading state, so a running sign-out shows there.
  const { signOut, isPending } = useSignOut();

  return (
    <Box className="gap-3">
      <ActivityTimer />
      <Button
        size={size}
        variant={buttonVariant}
        title={t('vm_core:core.logoutLabel')}
        loading={isPending}
        onPress={() => signOut()}
        testID="logout-button"
      />
    </Box>
  );
}
