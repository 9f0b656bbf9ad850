import { create, get, isSupported } from 'react-native-passkeys';

export type CreationOptions = Parameters<typeof create>[0];
export type RequestOptions = Parameters<typeof get>[0];

/** The device's passkey service; the package serves the browser too. A cancelled dialog rejects. */
export const PasskeyClient = {
  isSupported: isSupported(),
  create: (options: CreationOptions): Promise<object | null> => create(options),
  get: (options: RequestOptions): Promise<object | null> => get(options),
};
