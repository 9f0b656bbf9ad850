/*
 * Hands out random version 4 UUIDs through Expo's native crypto module.
 */
import { randomUUID } from 'expo-crypto';

export const generateUUID4 = (): string => randomUUID();
