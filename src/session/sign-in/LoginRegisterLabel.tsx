import { useUnifiedRouter } from '@/app/router';
import { AUTH_ROUTES } from '@/app/routes';
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { BasePressable, Text } from '@/kit/ui';
import { RazoruzuTrans } from '@/ui/text';

const TAGS = { strong: <Text className="font-bold underline" /> };

/** Only where the window is too narrow for the top bar's own button. */
export function LoginRegisterLabel() {
  const router = useUnifiedRouter();
  const isNarrow = useResponsiveView(BreakpointsQuery.upToSm);
  if (!isNarrow) return null;

  return (
    <BasePressable
      role="link"
      className="min-h-12 justify-center active:opacity-80"
      onPress={() => router(AUTH_ROUTES.REGISTRATION.navigate())}
    >
      <Text className="text-center text-card-foreground">
        <RazoruzuTrans i18nKey="vm_common:loginForm.actions.createAccount" components={TAGS} />
      </Text>
    </BasePressable>
  );
}
