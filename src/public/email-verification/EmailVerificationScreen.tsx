/*
 * Confirms an e-mail address from the code and customer id in the link, then shows how it went.
 * The page checks the params once, sends the request from an effect and keeps the verdict in
 * state. That verdict drives the rest: undefined means a skeleton and a request under way, and
 * each other value has its own text and button.
 */
import { useRoute } from '@react-navigation/core';
import { useEffect, useState } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useUnifiedRouter } from '@/app/router';
import { DASHBOARD_ROUTES, USER_ROUTES } from '@/app/routes';
import { Box } from '@/kit/ui';
import { SkeletonLoader } from '@/ui/skeleton';
import { StatusView } from '@/ui/status';
import { useVerifyEmail, type Verdict, VerifyEmailSchema } from './useVerifyEmail';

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

/**
 * These are prefixes, hence the dot at the end; "contentHeader", "content" and "close" are
 * appended when the page is drawn.
 */
const TEXTS: Record<Verdict, string> = {
  confirmed: 'vm_common:account.accountStatus.list.email.200.',
  refused: 'vm_common:account.accountStatus.list.email.401.',
  unknown: 'vm_common:account.accountStatus.list.email.noAnswer.',
};

function EmailVerificationPage({ code, customerId }: Params) {
  const { t } = useRazoruzuTranslation();
  const router = useUnifiedRouter();
  const verify = useVerifyEmail();
  // Nothing for a damaged link.
  const [request] = useState(
    () => VerifyEmailSchema.safeParse({ customerId, activationCode: code }).data,
  );
  // Params that fail the schema, such as a customer id with letters in it, start out as refused,
  // so no request is sent for them.
  const [verdict, setVerdict] = useState<Verdict | undefined>(request ? undefined : 'refused');

  // Sends when there is a request and no verdict. Both request and verify have to keep their
  // identity while the answer is pending, as a new one would run the effect again and send twice;
  // that is why the parsed request is kept in state.
  useEffect(() => {
    if (request && !verdict) void verify(request).then(setVerdict);
  }, [request, verdict, verify]);

  if (!verdict) {
    return (
      <Box className="p-4">
        <SkeletonLoader height={260} />
      </Box>
    );
  }

  // Clearing the verdict is the retry: the skeleton returns and the effect above sends the same
  // request again. The other two leave the screen.
  const goOn = {
    confirmed: () => router(USER_ROUTES.PROFILE.navigate),
    refused: () => router(DASHBOARD_ROUTES.POPULAR.navigate),
    unknown: () => setVerdict(undefined),
  };
  const texts = TEXTS[verdict];
  return (
    <Box className="grow px-4">
      <StatusView
        type={verdict === 'confirmed' ? 'success' : 'error'}
        title={t(`${texts}contentHeader`)}
        subtitle={t(`${texts}content`)}
        btnActionText={t(`${texts}close`)}
        btnActionClick={goOn[verdict]}
        testID="email-confirmation"
      />
    </Box>
  );
}
