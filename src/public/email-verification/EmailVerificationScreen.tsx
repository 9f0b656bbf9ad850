import { useRoute } from '@react-navigation/core';
import { useEffect } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useUnifiedRouter } from '@/app/router';
import { DASHBOARD_ROUTES, USER_ROUTES } from '@/app/routes';
import { Box } from '@/kit/ui';
import { SkeletonLoader } from '@/ui/skeleton';
import { StatusView } from '@/ui/status';
import { useVerifyEmail, VerifyEmailSchema } from './useVerifyEmail';

type Params = { code?: string; customerId?: string } | undefined;

/** Where the link of the verification e-mail leads. */
export function EmailVerificationScreen() {
  const params = useRoute().params as Params;
  return <EmailVerificationPage code={params?.code} customerId={params?.customerId} />;
}

function EmailVerificationPage({ code, customerId }: NonNullable<Params>) {
  const { t } = useRazoruzuTranslation();
  const router = useUnifiedRouter();
  const { mutateAsync: verify, isSuccess, isError } = useVerifyEmail();
  const canVerify = VerifyEmailSchema.safeParse({ customerId, activationCode: code }).success;

  useEffect(() => {
    const request = VerifyEmailSchema.safeParse({ customerId, activationCode: code });
    if (request.success) void verify(request.data);
  }, [code, customerId, verify]);

  if (canVerify && !isSuccess && !isError) {
    return (
      <Box className="p-4">
        <SkeletonLoader testID="datapreview-loader" />
      </Box>
    );
  }

  const texts = `vm_common:account.accountStatus.list.email.${isSuccess ? 200 : 401}.`;
  return (
    <Box className="grow px-4">
      <StatusView
        type={isSuccess ? 'success' : 'error'}
        title={t(`${texts}contentHeader`)}
        subtitle={t(`${texts}content`)}
        btnActionText={t(`${texts}close`)}
        btnActionClick={() =>
          router((isSuccess ? USER_ROUTES.PROFILE : DASHBOARD_ROUTES.POPULAR).navigate)
        }
        testID="email-confirmation"
      />
    </Box>
  );
}
