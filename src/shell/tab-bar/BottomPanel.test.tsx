/*
 * Mounts the bottom panel in a real tab navigator with five empty screens and presses its items.
 * Two mocks make the rendering visible: one notes the name of each animation that is drawn, the
 * other counts the reads of the theme. The tests check that a tab switch leaves the uninvolved
 * items alone, and when the sports tab keeps or drops its sport icon.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createStaticNavigation } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useNavigationBottomSports } from '@/layouts';
import { ThemeProvider } from '@/ui/theme';
import { BottomPanel } from './BottomPanel';

jest.mock('@/betslip/ui', () => ({ BetSlipBannerProvider: () => null }));

/** The animations whose items have rendered. */
const mockRendered: string[] = [];
// Jest lifts this call above the declarations and lets the factory name outer variables only if
// they begin with "mock". The array is touched first when an item renders, and by then it exists.
jest.mock('@/ui/animation', () => ({
  AnimationPlayer: ({ source }: { source: { nm: string } }) => {
    mockRendered.push(source.nm);
    return null;
  },
}));

// Every item reads the theme once for each render, also one whose icon is spared.
const mockThemeReads = jest.fn();
// Only useTheme is replaced, and it still returns the real theme after counting the call. The
// provider in the wrapper therefore stays the real one.
jest.mock('@/ui/theme', () => {
  const theme = jest.requireActual('@/ui/theme');
  return { ...theme, useTheme: () => (mockThemeReads(), theme.useTheme()) };
});

const Empty = () => null;
const Navigation = createStaticNavigation(
  createBottomTabNavigator({
    initialRouteName: 'popular',
    tabBar: (props) => <BottomPanel {...props} />,
    screenOptions: { headerShown: false },
    screens: { sports: Empty, live: Empty, popular: Empty, 'my-bets': Empty, 'card-games': Empty },
  }),
);

const press = (tabId: string) => fireEvent.press(screen.getByTestId(`bottomBarButton${tabId}`));

beforeEach(() => {
  // The store outlives a test, so a sport set by one would still be there in the next.
  useNavigationBottomSports.setState({ activeSport: null });
  render(<Navigation />, { wrapper: ThemeProvider });
  // Both records are cleared after the first render, which draws all the items; what they hold
  // later was caused by the test.
  mockRendered.length = 0;
  mockThemeReads.mockClear();
});

test('a tab switch renders only the two items that changed', () => {
  press('live');
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('Na żywo');
  // The order is that of the bar, not of the press: live stands left of popular, the tab that was
  // active at the start.
  expect(mockRendered).toEqual(['tab-live', 'tab-popular']);
  expect(mockThemeReads).toHaveBeenCalledTimes(2);
});

test.each([
  ['stays when the press leads back into it', 'tenis', true],
  ['goes when its place in the tree is unknown', '', false],
])('the sport on the sports tab %s', (_, path, isKept) => {
  act(() => useNavigationBottomSports.getState().setActiveSport({ icon: 'tennis', path }));
  press('sports');
  // The icon sits in an aria-hidden box, which the query would otherwise leave out.
  const icon = screen.queryByTestId('sport-tennis-icon', { includeHiddenElements: true });
  expect(icon !== null).toBe(isKept);
});
