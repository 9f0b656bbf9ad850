import { useRazoruzuTranslation } from '@/app/i18n';
import { useUnifiedRouter } from '@/app/router';
import { AUTH_ROUTES } from '@/app/routes';
import { Box } from '@/kit/ui';
import { Button } from '@/ui/button';
import { AuthHeader } from '../frame/AuthHeader';
import { AuthScreen } from '../frame/AuthScreen';
import { LoginForm } from './LoginForm';
import { LoginRegisterLabel } from './LoginRegisterLabel';

export function LoginScreen() {
  const { t } = useRazoruzuTranslation();
  const router = useUnifiedRouter();

  return (
    <AuthScreen>
      <AuthHeader titleKey="vm_common:loginForm.tabs.login.sections.login.title" />
      <LoginForm />
      <Box>
        <Button
          size="big"
          variant="text"
          title={t('vm_common:loginForm.continueBtn.alternativeAction')}
          onPress={() => router(AUTH_ROUTES.FORGOT_PASSWORD.navigate)}
        />
        <LoginRegisterLabel />
      </Box>
    </AuthScreen>
  );
}
