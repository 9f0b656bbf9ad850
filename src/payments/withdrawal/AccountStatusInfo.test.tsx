/*
 * Mounts the account notice while the first request for its data fails, lets the repeated one
 * answer late, and records what is on screen at each poll. A warning that shows only briefly
 * during the repeat is thus caught as well.
 */
import { render, screen } from '@testing-library/react-native/pure';
import { refreshKycData } from '@/account';
import { connectAccountClient } from '@/app/account';
import { useAuthStore } from '@/app/auth';
import { QueryProvider } from '@/kit/query';
import { recordedCalls } from '@/platform/recorder';
import { eventually } from '@/testing/mount';
import { withOperator } from '@/testing/operator';
import { signIn } from '@/testing/signIn';
import { ThemeProvider } from '@/ui/theme';
import { AccountStatusInfo } from './AccountStatusInfo';

const operator = withOperator();
const PATH = '/rest/kelvaro/customer/account/kyc/verification';

connectAccountClient({ getToken: () => useAuthStore.getState().token, onSessionEnded: jest.fn() });

test('a verified customer is not told to finish the check while a failed question is asked again', async () => {
  await operator.control.fail({ path: PATH, code: 500 });
  await signIn('karol');
  render(
    <QueryProvider>
      <ThemeProvider>
        <AccountStatusInfo />
      </ThemeProvider>
    </QueryProvider>,
  );
  // The first request must have failed and been reported before the delay is set up, or the
  // refresh would not be a repeat after a failure.
  await eventually(() => expect(recordedCalls('reporter', 'captureException')).toHaveLength(1));
  await operator.control.fail({ path: PATH, delay: 300 });
  void refreshKycData();
  const texts: string[] = [];
  await eventually(() => {
    texts.push(JSON.stringify(screen.toJSON()));
    expect(texts.at(-1)).toContain('na Twój własny rachunek bankowy');
  });
  // The whole record is searched: by the time the awaited text appears, a passing warning would be
  // gone from the last entry.
  expect(texts.filter((text) => text.includes('custom-toast'))).toEqual([]);
});
