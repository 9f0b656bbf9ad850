import { useRazoruzuTranslation } from '@/app/i18n';
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { Text } from '@/kit/ui';
import { AuthInnerContainer } from '@/session';
import { LiveChatButton } from '@/support';
import { ScreenHeader } from '@/ui/header';

export function RegistrationHeader() {
  const { t } = useRazoruzuTranslation();
  const isNarrow = useResponsiveView(BreakpointsQuery.upToSm);
  const title = t('vm_common:registrationForm.header');

  if (isNarrow) return <ScreenHeader title={title} component={<LiveChatButton />} />;
  return (
    <AuthInnerContainer>
      <Text as="h1" className="text-2xl leading-[26px] font-semibold text-white">
        {title}
      </Text>
    </AuthInnerContainer>
  );
}
