import { useUnifiedRouter } from '@/app/router';
import { USER_ROUTES } from '@/app/routes';
import { Box } from '@/kit/ui';
import { Layout, LogoutButton, NavigationProfile } from '@/layouts';
import { BalancesCard } from './BalancesCard';
import { CustomerHeader } from './CustomerHeader';

/** Who is signed in, the way to the account's pages, their money, and the way out. */
export function ProfileScreen() {
  const router = useUnifiedRouter();
  return (
    <Layout headerTitle={USER_ROUTES.PROFILE.name}>
      <Box className="w-full max-w-[514px] gap-6 self-center px-4 py-6">
        <CustomerHeader />
        <NavigationProfile onItemPress={({ path }) => router({ path })} />
        <BalancesCard />
        <LogoutButton />
      </Box>
    </Layout>
  );
}
