import { useRoute } from '@react-navigation/core';
import { useEffect, useState } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useUnifiedRouter } from '@/app/router';
import { DASHBOARD_ROUTES, USER_ROUTES } from '@/app/routes';
import { Box } from '@/kit/ui';
import { SkeletonLoader } from '@/ui/skeleton';
import { StatusView } from '@/ui/status';
import { useVerifyEmail, VerifyEmailSchema } from './useVerifyEmail';

interface Params {
  code?: string;
  customerId?: string;
}

/** Where the link of the verification e-mail leads. */
export function EmailVerificationScreen() {
  const { code, customerId }: Params = useRoute().params ?? {};
  // Another link may open on this very screen, and must not show how the first one ended.
  return (
    <EmailVerificationPage key={`${customerId} ${code}`} code={code} customerId={customerId} />
  );
}

function EmailVerificationPage({ code, customerId }: Params) {
  const { t } = useRazoruzuTranslation();
  const router = useUnifiedRouter();
  const { mutateAsync: verify, isSuccess, isError } = useVerifyEmail();
  // Nothing for a damaged link.
  const [request] = useState(
    () => VerifyEmailSchema.safeParse({ customerId, activationCode: code }).data,
  );

  useEffect(() => {
    if (request) void verify(request);
  }, [request, verify]);

  if (request && !isSuccess && !isError) {
    return (
      <Box className="p-4">
        <SkeletonLoader height={260} />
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
