import { useUnifiedRouter } from '@/app/router';
import { Box } from '@/kit/ui';
import { LogoutButton, NavigationProfile } from '@/layouts';
import { SurveyCSATButton } from '@/surveys';
import { Balance } from './Balance';
import { ProfileData } from './ProfileData';

/** The account's home: the way to its pages, the customer's money and identity, and the way out. */
export function ProfileScreen() {
  const router = useUnifiedRouter();
  return (
    <Box className="gap-6">
      <SurveyCSATButton isClosable={false} className="min-h-12 rounded-md bg-base-600 px-3" />
      <NavigationProfile onItemPress={({ path }) => router({ path })} />
      <Balance onRedirect={({ path }, amount) => router({ path: `${path}?amount=${amount}` })} />
      <ProfileData />
      <LogoutButton />
    </Box>
  );
}
