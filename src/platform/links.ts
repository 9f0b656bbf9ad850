import { Linking } from 'react-native';

/** Hands the address to the browser, or to the app registered for it. Rejects when there is none. */
export async function openAddress(url: string): Promise<void> {
  await Linking.openURL(url);
}

/** The app's own page there, where a refused permission can be given after all. */
export async function openAppSettings(): Promise<void> {
  await Linking.openSettings();
}

/** The link that opened the app, if a link did. */
export async function getOpeningLink(): Promise<string | undefined> {
  return (await Linking.getInitialURL()) ?? undefined;
}

/** Links opened while the app runs. Returns the function that stops listening. */
export function onLink(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
