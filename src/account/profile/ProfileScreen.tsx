import { useUnifiedRouter } from '@/app/router';
import { Box } from '@/kit/ui';
import { LogoutButton, NavigationProfile } from '@/layouts';
import { BalancesCard } from './BalancesCard';
import { CustomerHeader } from './CustomerHeader';

/** Who is signed in, the way to the account's pages, their money, and the way out. */
export function ProfileScreen() {
  const router = useUnifiedRouter();
  return (
    <Box className="gap-6">
      <CustomerHeader />
      <NavigationProfile onItemPress={({ path }) => router({ path })} />
      <BalancesCard />
      <LogoutButton />
    </Box>
  );
}
