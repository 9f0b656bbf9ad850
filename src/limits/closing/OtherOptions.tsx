import { ActivityIndicator } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useUnifiedRouter } from '@/app/router';
import { ACCOUNT_SETTINGS_ROUTES, SETTINGS_ROUTES } from '@/app/routes';
import { useCloseModal, useOwnModals } from '@/kit/modals';
import { Box, Text, TouchableView } from '@/kit/ui';
import { useLiveChatTrigger } from '@/support';
import { Chevron } from '@/ui/chevron';

const TEXTS = 'vm_common:account.closeAccount.';

const CloseAccountOtherOptions = [
  { text: 'descriptionPartOne', route: ACCOUNT_SETTINGS_ROUTES.TIMEOUT },
  { text: 'descriptionPartTwo', route: ACCOUNT_SETTINGS_ROUTES.SELF_EXCLUSION },
  { text: 'descriptionPartThree', route: SETTINGS_ROUTES.LIMITS },
];

/** What the customer can do instead of closing the account. */
export function OtherOptionsButton() {
  const { t } = useRazoruzuTranslation();
  const openModal = useOwnModals();
  return (
    <TouchableView
      role="button"
      className="min-h-11 flex-row items-center justify-between"
      onPress={() =>
        openModal('CloseAccountOtherOptionsModal', {
          header: t(`${TEXTS}informationDialog.otherOptions`),
          content: <OtherOptionsModalList />,
        })
      }
      testID="close-account-information-modal"
    >
      <Text className="font-semibold" testID="datapreview-label">
        {t(`${TEXTS}otherOptions`)}
      </Text>
      <Chevron direction="right" />
    </TouchableView>
  );
}

function OtherOptionsModalList() {
  const { t } = useRazoruzuTranslation();
  const router = useUnifiedRouter();
  const close = useCloseModal();
  const { isLoading, isOffered, openLiveChat } = useLiveChatTrigger();

  async function talk() {
    if (await openLiveChat()) close();
  }

  return (
    <Box testID="other-options-modal-list">
      <Text className="pb-2 leading-5">{t(`${TEXTS}informationDialog.title`)}</Text>
      {CloseAccountOtherOptions.map(({ text, route }) => (
        <TouchableView
          key={text}
          role="link"
          className="min-h-11 justify-center py-2"
          onPress={() => {
            // The modal would lie over the screen that opens.
            close();
            router(route.navigate);
          }}
        >
          <Text className="leading-5">
            {'• '}
            <Text className="underline">{t(`${TEXTS}informationDialog.${text}`)}</Text>
          </Text>
        </TouchableView>
      ))}
      {isOffered && (
        <Box className="flex-row items-center gap-2 pt-2">
          <Text className="shrink leading-5">
            {`${t(`${TEXTS}informationDialog.footerText`)} `}
            <Text
              role="link"
              className="underline"
              onPress={isLoading ? undefined : () => void talk()}
            >
              {t(`${TEXTS}informationDialog.footerTextUnderline`)}
            </Text>
          </Text>
          {isLoading && <ActivityIndicator color="white" size={15} testID="live-chat-loading" />}
        </Box>
      )}
    </Box>
  );
}
