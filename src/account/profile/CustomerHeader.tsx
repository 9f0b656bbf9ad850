/*
 * Heads the profile with an icon, the customer's name and the email, all taken from the stored
 * user profile.
 */
import { useAuthStoreWithEq, userProfileSelector } from '@/app/auth';
import { Navigation } from '@/kit/icons';
import { Box, Text } from '@/kit/ui';

export function CustomerHeader() {
  // Without a fullName the login becomes the heading. Only null and undefined fall back to it; an
  // empty name would be shown as it is.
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
    </Box>
  );
}
