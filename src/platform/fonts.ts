/** On the phone Inter is embedded by the app's configuration, so there is nothing to wait for. */
export function loadFonts(): Promise<void> {
  return Promise.resolve();
}
