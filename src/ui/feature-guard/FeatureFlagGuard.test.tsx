/*
 * Checks when a guard shows its children: by the state of its flags, or regardless of them if its
 * behaviour is unknown.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { FEATURES, useFeaturesStore } from '@/app/flags';
import { FeatureFlagGuard } from './FeatureFlagGuard';

const { TOPODDS_ENABLED, TOPODDS_MARGINZERO } = FEATURES;

// No flag is switched on here, so the content shows on account of the unknown behaviour alone.
test('a guard told to do something unknown says so, and shows its content', () => {
  const log = jest.spyOn(console, 'error').mockImplementation(() => {});
  render(
    <FeatureFlagGuard feature={TOPODDS_ENABLED} behaviour="blur">
      <Text>content</Text>
    </FeatureFlagGuard>,
  );
  expect(screen.getByText('content')).toBeTruthy();
  expect(log.mock.calls).toEqual([['FeatureFlagGuard Error: UNHANDLED BEHAVIOUR']]);
  log.mockRestore();
});

test('content shows only while every one of its flags is on', () => {
  // Sets both flags together, as the strings "true" and "false". `act` lets the mounted guards
  // render again before the next expectation.
  const setFlags = (topOdds: string, marginZero: string) =>
    act(() =>
      useFeaturesStore.setState({
        features: { [TOPODDS_ENABLED]: topOdds, [TOPODDS_MARGINZERO]: marginZero },
      }),
    );
  // Lists the texts on screen, so that one comparison covers both guards.
  const shown = () => ['one', 'both'].filter((text) => screen.queryByText(text));
  render(
    <>
      <FeatureFlagGuard feature={TOPODDS_ENABLED}>
        <Text>one</Text>
      </FeatureFlagGuard>
      <FeatureFlagGuard feature={[TOPODDS_ENABLED, TOPODDS_MARGINZERO]}>
        <Text>both</Text>
      </FeatureFlagGuard>
    </>,
  );
  expect(shown()).toEqual([]);
  setFlags('true', 'false');
  expect(shown()).toEqual(['one']);
  setFlags('true', 'true');
  expect(shown()).toEqual(['one', 'both']);
  // Both guards name `TOPODDS_ENABLED`, so turning it off hides both, though the other flag is
  // still on.
  setFlags('false', 'true');
  expect(shown()).toEqual([]);
});
