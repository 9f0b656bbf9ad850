/*
 * Stacks the customer's header, the balances and a sign-out button in one scrolling column.
 */
import { ScrollView } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { Box } from '@/kit/ui';
import { Button } from '@/ui/button';
import { useSignOut } from '../sign-in/useSignOut';
import { BalancesCard } from './BalancesCard';
import { CustomerHeader } from './CustomerHeader';

/** Stands in for the account screens: who is signed in, their money, and the way out. */
export function ProfileScreen() {
  const { t } = useRazoruzuTranslation();
  // The pending state goes to the button as its loading state while the sign-out runs.
  const { mutate: signOut, isPending } = useSignOut();

  // flexGrow stretches short content to the full height, so the growing last box can push the
  // button to the bottom; taller content simply scrolls.
  return (
    <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
      <Box className="w-full max-w-[514px] grow gap-6 self-center px-4 py-6">
        <CustomerHeader />
        <BalancesCard />
        <Box className="grow justify-end">
          <Button
            size="big"
            variant="outlineWhite"
            title={t('vm_core:core.logoutLabel')}
            loading={isPending}
            onPress={() => signOut()}
            testID="logout-button"
          />
        </Box>
      </Box>
    </ScrollView>
  );
}
