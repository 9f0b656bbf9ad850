import { useRazoruzuTranslation } from '@/app/i18n';
import { useUnifiedRouter } from '@/app/router';
import { ACCOUNT_SETTINGS_ROUTES } from '@/app/routes';
import { Box, Text, TouchableView } from '@/kit/ui';
import { Chevron } from '@/ui/chevron';
import { Navigation } from '@/ui/icons';

const { TIMEOUT, SELF_EXCLUSION, CLOSE_ACCOUNT } = ACCOUNT_SETTINGS_ROUTES;

/** From the mildest to the one that is for good. */
const AccountSettingsValues = [
  { route: TIMEOUT, text: 'timeout', Icon: Navigation.WarningHexagon.Default },
  { route: SELF_EXCLUSION, text: 'selfExclusion', Icon: Navigation.RemoveCircle.Default },
  { route: CLOSE_ACCOUNT, text: 'closeAccount', Icon: Navigation.Danger.Default },
];

/** The ways to stop playing. */
export function AccountSettingsScreen() {
  const { t } = useRazoruzuTranslation();
  const router = useUnifiedRouter();

  return (
    <Box className="gap-4" testID="account-settings">
      {AccountSettingsValues.map(({ route, text, Icon }) => (
        <TouchableView
          key={route.id}
          role="link"
          className="flex-row items-center gap-3 rounded-lg bg-base-600 p-3"
          onPress={() => router(route.navigate)}
          testID={`account-settings-${route.id}`}
        >
          <Box className="size-10 items-center justify-center rounded-md bg-base-400">
            <Icon width={20} height={20} />
          </Box>
          <Box className="flex-1 gap-1">
            <Text className="font-semibold">
              {t(`vm_common:account.accountSettings.${text}Label`)}
            </Text>
            <Text className="text-md leading-4 text-muted-foreground">
              {t(`vm_common:account.accountSettings.${text}Value`)}
            </Text>
          </Box>
          <Chevron direction="right" />
        </TouchableView>
      ))}
    </Box>
  );
}
