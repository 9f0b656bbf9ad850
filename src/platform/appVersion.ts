import { nativeApplicationVersion } from 'expo-application';
import Constants from 'expo-constants';

/** "1.2.0". A browser has no installed version and takes the configured one. */
export const appVersion: string = nativeApplicationVersion ?? Constants.expoConfig?.version ?? '';
