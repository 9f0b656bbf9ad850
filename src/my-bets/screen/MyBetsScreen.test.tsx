import { NavigationContainer, createNavigationContainerRef } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { RefreshControl, Text } from 'react-native';
import { State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { Uniwind } from 'uniwind';
import { useAuthStore } from '@/app/auth';
import { CouponsChatProvider } from '@/coupons';
import { showRows } from '@/event-items/testing/showRows';
import { clearModals, openModal, useModalsStore } from '@/kit/modals';
import { ModalProvider } from '@/ui/modal';
import { ThemeSwitcher, useTheme } from '@/ui/theme';
import { openMyBetDetailsModal } from '../details/MyBetDetailsModal';
import { endEmptyAnswer, pushMyBetItem } from '../model/store';
import { slipWith } from '../testing/slipWith';
import { MyBetsScreen } from './MyBetsScreen';

const mockSend = jest.fn<void, [string]>();
jest.mock('@/kit/socket', () => ({
  ...jest.requireActual('@/kit/socket'),
  useWebSocket({ onOpenChange }: { onOpenChange: (isOpen: boolean) => void }) {
    const { useEffect, useEffectEvent } = jest.requireActual('react');
    const open = useEffectEvent(() => onOpenChange(true));
    useEffect(() => void open(), []);
    return { sendMessage: mockSend };
  },
}));

type Screens = { list: { tab?: string } | undefined; event: undefined; fantasy: undefined };
const Stack = createNativeStackNavigator<Screens>();
const navigation = createNavigationContainerRef<Screens>();
const Nothing = () => null;
const AppTheme = () => <Text testID="appTheme">{useTheme().activeThemeName}</Text>;
const FantasyTab = () => <ThemeSwitcher isFantasy>{null}</ThemeSwitcher>;

const at = (localTime: string) => toMinute(new Date(`2030-${localTime}`).toISOString());
const toMinute = (time: string) => time.slice(0, 16);
const pass = (ms = 500) => act(() => jest.advanceTimersByTime(ms));
const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));

/** The questions since the last look. */
function asked() {
  pass();
  pass();
  const texts = mockSend.mock.calls.splice(0).map(([text]) => text);
  const read = (text: string) =>
    JSON.parse(text, (key, value) => (key.startsWith('placeTime') ? toMinute(value) : value));
  return texts.filter((text) => text.includes('filters')).map((text) => read(text).filters);
}

function showScreen(tab?: string) {
  showRows(
    <NavigationContainer ref={navigation}>
      <CouponsChatProvider>
        <Stack.Navigator>
          <Stack.Screen name="list" component={MyBetsScreen} initialParams={tab ? { tab } : {}} />
          <Stack.Screen name="event" component={Nothing} />
          <Stack.Screen name="fantasy" component={FantasyTab} />
        </Stack.Navigator>
        <ModalProvider />
        <AppTheme />
      </CouponsChatProvider>
    </NavigationContainer>,
  );
  return asked();
}

function filterUpTo(day?: string) {
  press('myBetsFilterButton');
  pass();
  if (day) press('toDateInput');
  // A busy phone hands over both at once.
  act(() => {
    if (day) fireEvent.press(screen.getByLabelText(`${day} marca 2030`));
    press('showResultsButton');
  });
  return asked();
}

function fling(fromX: number, toX: number) {
  const events = [
    { state: State.BEGAN, x: fromX },
    { state: State.ACTIVE, x: toX },
    { state: State.END, x: toX },
  ];
  act(() => fireGestureHandler(getByGestureTestId('myBetsFling'), events));
  return asked();
}

function leaveAndReturn() {
  act(() => navigation.navigate('event'));
  act(() => navigation.goBack());
  return asked();
}

const LAST_MONTH = { placeTimeFrom: at('02-20T15:00'), placeTimeTo: at('03-21T15:00') };
const UP_TO_THE_10TH = { ...LAST_MONTH, placeTimeTo: at('03-11T00:00') };

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2030-03-20T15:00') });
  useAuthStore.setState({ token: 'S101' });
  mockSend.mockClear();
  clearModals();
});
afterEach(() => jest.useRealTimers());

test("the route's tab counts once, and a fling changes the tab", () => {
  expect(showScreen()).toMatchObject([{ status: 'OPEN' }]);
  expect(screen.queryByTestId('myBetsFilterButton')).toBeNull();

  act(() => navigation.navigate('list', { tab: 'COMPLETED' }));
  expect(asked()).toMatchObject([{ status: 'COMPLETED' }]);

  expect(fling(80, 300)).toMatchObject([{ status: 'OPEN' }]);
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('Otwarte');
  expect(leaveAndReturn()).toMatchObject([{ status: 'OPEN' }]);
  expect(fling(300, 80)).toMatchObject([{ status: 'COMPLETED' }]);
});

test('chosen dates outlast a pull, but not their chip or a return to the screen', () => {
  expect(showScreen('COMPLETED')).toMatchObject([LAST_MONTH]);
  expect(filterUpTo()).toMatchObject([LAST_MONTH]);
  expect(screen.queryByTestId('myBetsDateFilterChip')).toBeNull();

  expect(filterUpTo('10')).toMatchObject([UP_TO_THE_10TH]);
  act(() => endEmptyAnswer());
  expect(screen.getByText('Brak kuponów w tym okresie')).toBeOnTheScreen();
  fireEvent(screen.UNSAFE_getByType(RefreshControl), 'refresh');
  expect(asked()).toMatchObject([UP_TO_THE_10TH]);

  press('myBetsDateFilterChip');
  expect(asked()).toMatchObject([LAST_MONTH]);

  filterUpTo('10');
  jest.setSystemTime(new Date('2030-03-22T09:00'));
  expect(leaveAndReturn()).toMatchObject([{ placeTimeTo: at('03-23T09:00') }]);
});

test("a fantasy bet's details colour the app until the screen is left; other modals stay", () => {
  showScreen();
  act(() => pushMyBetItem(slipWith({ events: [{ eventId: 'e', fantasy: true }] }), 1));
  press('myBetItem-50001');
  pass();
  expect(Uniwind.currentTheme).toBe('fantasy');

  act(() => void openModal('regulations', { content: 'Regulamin' }));
  leaveAndReturn();
  expect(useModalsStore.getState().modals.map(({ key }) => key)).toEqual(['regulations']);
  expect(Uniwind.currentTheme).toBe('dark');
});

test("a fantasy bet's details that close under the fantasy tab leave it its colours", () => {
  showScreen();
  act(() => pushMyBetItem(slipWith({ events: [{ eventId: 'e', fantasy: true }] }), 1));
  press('myBetItem-50001');
  pass();

  act(() => navigation.navigate('fantasy'));
  pass();
  expect(screen.queryByTestId('myBetDetailsModal')).toBeNull();
  expect(Uniwind.currentTheme).toBe('fantasy');

  act(() => navigation.goBack());
  expect(Uniwind.currentTheme).toBe('dark');
});

test("a fantasy bet's details, opened again while they slide out, still give the dark theme back", () => {
  showScreen();
  act(() => pushMyBetItem(slipWith({ events: [{ eventId: 'e', fantasy: true }] }), 1));
  for (let opening = 0; opening < 2; opening++) {
    act(() => openMyBetDetailsModal('50001'));
    pass();
    expect(screen.getByTestId('appTheme')).toHaveTextContent('fantasy');
    act(() => clearModals());
  }
  pass();
  expect(screen.getByTestId('appTheme')).toHaveTextContent('dark');
});
