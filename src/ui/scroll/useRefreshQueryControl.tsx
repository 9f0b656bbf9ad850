/*
 * Ties the spinner to a promise: a pull shows it and calls the caller's function, and it stays
 * until that promise settles, with no time limit of its own.
 */
import { useState } from 'react';
import { RefreshControl } from 'react-native';
import { useTheme } from '../theme';

/** Pull-to-refresh that spins until `refresh` has ended, whichever way. */
export function useRefreshQueryControl(refresh: () => Promise<unknown>) {
  const { colors } = useTheme().theme;
  const [isRefreshing, setRefreshing] = useState(false);

  function pull() {
    setRefreshing(true);
    void refresh().finally(() => setRefreshing(false));
  }

  return (
    <RefreshControl
      colors={[colors.brandBlue]}
      onRefresh={pull}
      refreshing={isRefreshing}
      tintColor={colors.white}
    />
  );
}
