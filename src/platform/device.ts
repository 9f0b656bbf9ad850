/*
 * Gives Android's API level as a number; the platform's type also allows a string.
 */
import { Platform } from 'react-native';

export const androidApiLevel: number = Number(Platform.Version);
