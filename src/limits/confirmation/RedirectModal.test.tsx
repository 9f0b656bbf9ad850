import { act, render, screen } from '@testing-library/react-native';
import { initialState, useAuthStore } from '@/app/auth';
import { QueryProvider } from '@/kit/query';
import { ModalProvider } from '@/ui/modal';
import { ThemeProvider } from '@/ui/theme';
import { openRedirectModal } from './RedirectModal';

test('a break that is told of after the end of the session does not cover the app for good', async () => {
  jest.useFakeTimers();
  useAuthStore.setState(initialState);
  render(
    <QueryProvider>
      <ModalProvider />
    </QueryProvider>,
    { wrapper: ThemeProvider },
  );
  act(openRedirectModal);
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(screen.getByTestId('redirect-modal-content')).toBeOnTheScreen();
  await act(() => jest.advanceTimersByTimeAsync(7000));
  expect(screen.queryByTestId('redirect-modal-content')).toBeNull();
  jest.useRealTimers();
});
