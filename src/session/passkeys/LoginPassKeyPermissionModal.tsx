/*
 * Asks the customer whether to set up a passkey and hands the answer back through resolveModal.
 * offerPassKey waits for it in openModalAsync, so nothing here is saved or sent.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { resolveModal } from '@/kit/modals';
import { Box, Text } from '@/kit/ui';
import { Passkey } from '@/ui/icons';
import { Modal } from '@/ui/modal';
import { RazoruzuTrans } from '@/ui/text';

/**
 * Built once outside the component; RazoruzuTrans puts it where the translated title has its
 * strong tag.
 */
const TAGS = { strong: <Text className="text-2xl font-semibold text-primary" /> };

export function LoginPassKeyPermissionModal() {
  const { t } = useRazoruzuTranslation();

  return (
    <Modal
      label={t('vm_common:loginForm.passkey.accept')}
      content={
        <Box className="items-center gap-3" testID="login-passkey-permission-modal">
          <Text role="heading" className="text-center text-2xl font-semibold">
            <RazoruzuTrans i18nKey="vm_common:loginForm.passkey.title" components={TAGS} />
          </Text>
          <Passkey width={48} height={48} />
          <Text className="text-center leading-5 text-card-foreground">
            {t('vm_common:loginForm.passkey.content')}
          </Text>
        </Box>
      }
      actionButtons={[
        { children: t('vm_common:loginForm.passkey.accept'), onPress: () => resolveModal(true) },
        {
          children: t('vm_common:loginForm.passkey.reject'),
          variant: 'outline',
          // On false, offerPassKey records a refusal for this login, and the offer then pauses,
          // for 30 days unless the flag gives another number.
          onPress: () => resolveModal(false),
        },
      ]}
    />
  );
}
