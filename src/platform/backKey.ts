/*
 * Feeds Android's back button to the covers; React Native asks the newest handler first, as they
 * require.
 */
import { BackHandler } from 'react-native';
import { withCovers } from './backKeyCovers';

export const { onBackKey, coverBackKey } = withCovers((handler) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
});
