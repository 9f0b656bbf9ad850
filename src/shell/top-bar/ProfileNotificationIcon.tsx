/*
 * Opens the profile through the caller's onPress and shows one badge for messages and waiting
 * bonus offers together. At zero the badge is gone and the label is the bare name.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { USER_ROUTES } from '@/app/routes';
import { useWaitingOfferCount } from '@/bonuses';
import { Box, TouchableView } from '@/kit/ui';
import { Badge } from '@/session';
import { useMessagesCounter } from '@/session/messages';
import { Navigation } from '@/ui/icons';

/**
 * Meant for the badge alone: the spoken label gets the uncut count, so 25 is passed on as 25.
 */
const MAX_COUNT = 20;

export function ProfileNotificationIcon({ onPress }: { onPress: () => void }) {
  const { t } = useRazoruzuTranslation();
  // The message counter may have no value yet and then counts as 0; undefined plus 2 offers would
  // give NaN.
  const count = (useMessagesCounter() ?? 0) + useWaitingOfferCount();
  const name = t(USER_ROUTES.PROFILE.name);

  return (
    <TouchableView
      aria-label={count ? t('vm_core:core.navigation.withNews', { name, count }) : name}
      className="h-12 w-10 items-center justify-center"
      onPress={onPress}
      testID="nav-bar-profile-button"
    >
      <Navigation.Profile.Active />
      {count > 0 && (
        <Box className="absolute top-1.5 -right-1 w-8 items-center">
          <Badge label={count} maxLabel={MAX_COUNT} />
        </Box>
      )}
    </TouchableView>
  );
}
