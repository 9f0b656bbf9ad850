/*
 * Takes every state but 'active' for the background, both when asked once and when watching.
 */
import { AppState } from 'react-native';

export const isInBackground = (): boolean => AppState.currentState !== 'active';

export function watchBackground(listener: (isInBackground: boolean) => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => listener(state !== 'active'));
  return () => subscription.remove();
}
