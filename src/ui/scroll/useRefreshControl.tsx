import { useEffect, useState } from 'react';
import { RefreshControl } from 'react-native';
import { useTheme } from '../theme';

/**
 * Pull-to-refresh that spins for a fixed time and then hands out a new key. A screen puts the key
 * on its content, which is thereby created afresh and asks for its data again.
 */
export function useRefreshControl(delayMs = 500) {
  const { colors } = useTheme().theme;
  const [isRefreshing, setRefreshing] = useState(false);
  const [uniqueKey, setUniqueKey] = useState(1);

  useEffect(() => {
    if (!isRefreshing) return undefined;
    const timer = setTimeout(() => {
      setRefreshing(false);
      setUniqueKey(Date.now());
    }, delayMs);
    return () => clearTimeout(timer);
  }, [isRefreshing, delayMs]);

  return {
    uniqueKey,
    setUniqueKey,
    RefreshControl: (
      <RefreshControl
        refreshing={isRefreshing}
        onRefresh={() => setRefreshing(true)}
        colors={[colors.brandBlue]}
        tintColor={colors.white}
      />
    ),
  };
}
