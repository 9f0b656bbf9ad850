import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { UserApiClient } from '@/app/account';
import { QueryProvider } from '@/kit/query';
import { useToastStore } from '@/kit/toasts';
import { ModalProvider } from '@/ui/modal';
import { ThemeProvider } from '@/ui/theme';
import { SelfExclusionScreen } from './SelfExclusionScreen';

/** Under a question, too. */
const HIDDEN = { includeHiddenElements: true };
const rest = () => act(() => jest.advanceTimersByTimeAsync(1000));
const ask = () => fireEvent.press(screen.getByTestId('account-settings-main-button', HIDDEN));
const chooseSix = () =>
  fireEvent.press(screen.getByRole('radio', { name: '6 miesięcy', ...HIDDEN }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['just before the press', [[chooseSix, ask]], 6],
  ['just behind it', [[ask, chooseSix]], 6],
  ['under the question', [[ask], [chooseSix]], 3],
])('six months, chosen %s: what is sent is what the question says', async (_, goes, value) => {
  const request = jest.spyOn(UserApiClient, 'request').mockResolvedValue({ data: null });
  request.mockClear();
  render(
    <QueryProvider>
      <SelfExclusionScreen />
      <ModalProvider />
    </QueryProvider>,
    { wrapper: ThemeProvider },
  );
  for (const deeds of goes) act(() => deeds.forEach((deed) => deed()));
  await rest();
  fireEvent.changeText(screen.getByTestId('account-password-verify-input'), 'secret');
  await rest();
  const confirm = screen.getByTestId('account-settings-actions');
  expect(confirm).toHaveTextContent(new RegExp(`na.${value} miesi`));
  fireEvent.press(confirm);
  await rest();
  expect(request.mock.calls).toMatchObject([[{ data: [{ value }] }]]);
  // An answer without a yes is none.
  expect(screen.queryByTestId('redirect-modal-content', HIDDEN)).toBeNull();
  expect(useToastStore.getState().toasts).toMatchObject([{ type: 'error' }]);
});
