/*
 * Shows who is signed in, from the profile in the auth store, beside a message icon with its
 * count.
 */
import { StyleSheet } from 'react-native';
import { useAuthStoreWithEq, userProfileSelector } from '@/app/auth';
import { useRazoruzuTranslation } from '@/app/i18n';
import { Navigation } from '@/kit/icons';
import { Box, Text } from '@/kit/ui';
import { MessagesBadge } from '../messages/MessagesBadge';

export function CustomerHeader() {
  const { t } = useRazoruzuTranslation();
  // The name gives way to the login only when it is null or undefined.
  const { fullName, login, email } = useAuthStoreWithEq(userProfileSelector);

  return (
    <Box className="flex-row items-center gap-3">
      <Box className="size-14 items-center justify-center rounded-full bg-muted">
        <Navigation.Profile.Active width={32} height={32} />
      </Box>
      <Box className="flex-1 gap-0.5">
        <Text role="heading" className="text-2xl font-semibold" testID="profile-name">
          {fullName ?? login}
        </Text>
        <Text className="text-md text-card-foreground" numberOfLines={1}>
          {email}
        </Text>
      </Box>
      <Box role="group" className="p-2" aria-label={t('vm_core:core.navigation.messages')}>
        <Navigation.Message.Default width={24} height={24} />
        <MessagesBadge style={styles.badge} badgeStyle={styles.count} />
      </Box>
    </Box>
  );
}

/**
 * The badge lies over the icon's corner and takes no room in the row. Its minimum width equals its
 * height of 16, so a short count stays as wide as it is high and a longer one widens it. The line
 * height of 16 centres the digits vertically.
 */
const styles = StyleSheet.create({
  badge: { position: 'absolute', top: 0, right: 0, height: 16, minWidth: 16, paddingHorizontal: 4 },
  count: { fontSize: 10, lineHeight: 16 },
});
