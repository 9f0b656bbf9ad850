import { LoginFormSchema } from '@/app/auth';
import { loginTestProps } from '@/app/testIds';
import { Box } from '@/kit/ui';
import { FormPasswordField, FormTextField } from '@/ui/form';
import { AuthSubmit } from '../frame/AuthSubmit';
import { AuthFieldsContainer } from '../frame/blocks';
import { useAuthForm } from '../frame/useAuthForm';
import { LoginPassKeySubmit } from '../passkeys/LoginPassKeySubmit';
import { useSignIn } from './useSignIn';

export function LoginForm() {
  const request = useSignIn();
  const { control, setFocus, submit } = useAuthForm({
    schema: LoginFormSchema,
    defaultValues: { login: '', password: '' },
    request,
  });

  return (
    <>
      <AuthFieldsContainer>
        <FormTextField
          control={control}
          name="login"
          label="vm_common:loginForm.login.placeholder"
          autoComplete="username"
          autoCorrect={false}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => setFocus('password')}
          testID={loginTestProps.login}
        />
        <FormPasswordField
          control={control}
          name="password"
          label="vm_common:loginForm.password.placeholder"
          autoComplete="current-password"
          textContentType="password"
          returnKeyType="go"
          onSubmitEditing={submit}
          testID={loginTestProps.password}
        />
      </AuthFieldsContainer>
      <Box className="flex-row gap-4">
        <Box className="flex-1">
          <AuthSubmit
            titleKey="vm_common:loginForm.continueBtn.last"
            isPending={request.isPending}
            onPress={submit}
          />
        </Box>
        <LoginPassKeySubmit />
      </Box>
    </>
  );
}
