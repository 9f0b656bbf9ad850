/*
 * Renders the steps from partial records and checks which actions are offered, locked or gone, and
 * what becomes of an open modal. Elements are found by their Polish texts, so a changed
 * translation can fail these tests. Navigation is caught by a mock put into the router's context,
 * while modals go through the real store.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { UnifiedRouterContext } from '@/app/router';
import { clearModals, openModal, useModalsStore } from '@/kit/modals';
import { ThemeProvider } from '@/ui/theme';
import { KycItems } from './KycItems';

const router = jest.fn();
/**
 * Limits that were read and are not set, the state in which their action is offered.
 */
const LIMITS = { isLimitsSet: false, isLoading: false, isLoadingError: false, refetch: jest.fn() };
const panel = (record: Parameters<typeof KycItems>[0]['record'], limits = LIMITS) => (
  <UnifiedRouterContext value={router}>
    <ThemeProvider>
      <KycItems record={record} limits={limits} />
    </ThemeProvider>
  </UnifiedRouterContext>
);
const action = (name: string) => screen.queryByRole('button', { name });

// The modal store outlives the rendered tree, so a modal left open would still be there in the
// next test.
afterEach(() => clearModals());

test('each step that is left has its action; the transfer waits for an account', () => {
  render(panel({ emailVerified: false }));
  // Limits, account number, transfer and document; the e-mail step has only a hint.
  expect(screen.getAllByRole('button')).toHaveLength(4);
  expect(screen.getByText(/^Kliknij link/)).toBeOnTheScreen();
  expect(action('Potwierdź rachunek')).toBeDisabled();
  fireEvent.press(screen.getByText('Ustaw limity'));
  expect(router).toHaveBeenCalledWith({ path: '/profile/settings/limits' });

  expect(screen.getByText(/^Najpierw dodaj/)).toBeOnTheScreen();

  // A number that waits for its check does not unlock the transfer yet. Only the hint changes,
  // from adding a number to waiting, and the number can still be replaced.
  screen.rerender(panel({ emailVerified: true, bankAccountPending: true }));
  expect(screen.queryByText(/^Kliknij link/)).toBeNull();
  expect(action('Potwierdź rachunek')).toBeDisabled();
  expect(screen.queryByText(/^Najpierw dodaj/)).toBeNull();
  expect(screen.getByText(/^Najpierw sprawdzimy/)).toBeOnTheScreen();
  expect(screen.getByText('W toku')).toBeOnTheScreen();
  expect(action('Zmień numer rachunku')).toBeEnabled();

  // The record is replaced whole, not merged. The account is no longer pending, so the one 'W
  // toku' found now belongs to the document.
  screen.rerender(panel({ bankAccountNumberAdded: true, documentPending: true }));
  expect(action('Dodaj numer rachunku')).toBeNull();
  expect(action('Potwierdź rachunek')).toBeEnabled();
  expect(action('Dodaj dokument')).toBeEnabled();
  expect(screen.getByText('W toku')).toBeOnTheScreen();
});

test('a step that is done closes its own modal, not the one above', () => {
  render(panel({}));
  fireEvent.press(screen.getByText('Dodaj numer rachunku'));
  openModal('liveChat', {});
  // The verified step drops its action, and the modal opened through it goes along. The chat was
  // opened directly, so it stays.
  screen.rerender(panel({ bankAccountNumberAdded: true }));
  expect(useModalsStore.getState().modals.map(({ key }) => key)).toEqual(['liveChat']);
});

test('limits that could not be read are asked for again, not to be set', () => {
  render(panel({}, { ...LIMITS, isLoadingError: true }));
  expect(screen.getByText('Nie udało się wczytać limitów')).toBeOnTheScreen();
  expect(action('Ustaw limity')).toBeNull();
  fireEvent.press(screen.getByText('Spróbuj ponownie'));
  expect(LIMITS.refetch).toHaveBeenCalled();
});
