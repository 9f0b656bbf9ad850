import { z } from 'zod';
import { appStorage } from '@/app/storage';
import { ownValue } from '@/kit/data';

const PASSKEY_LAST_TIME_DENIED = 'passKeyLastTimeDenied';
const DAY_MS = 86_400_000;

export const PASSKEY_LAST_TIME_DENIED_DAYS = 30;

/** By login: when the offer was last refused. */
const UserPasskeyDeniesSchema = z.record(z.string(), z.iso.datetime());

/** An endless pause counts as none: a wrong flag must not switch the offer off for good. */
export async function hasRefusedLately(login: string, pauseDays: number, now = Date.now()) {
  const refusedAt = ownValue(await readRefusals(), login);
  if (!refusedAt || !Number.isFinite(pauseDays)) return false;
  return now - Date.parse(refusedAt) < pauseDays * DAY_MS;
}

export async function saveUserDenies(login: string, now = Date.now()): Promise<void> {
  const refusals = { ...(await readRefusals()), [login]: new Date(now).toISOString() };
  await appStorage.setData(PASSKEY_LAST_TIME_DENIED, refusals);
}

async function readRefusals(): Promise<Record<string, string>> {
  const text = await appStorage.getData(PASSKEY_LAST_TIME_DENIED);
  if (text === null) return {};
  try {
    return UserPasskeyDeniesSchema.parse(JSON.parse(text));
  } catch {
    // Unreadable: at worst somebody is asked once more.
    await appStorage.removeItem(PASSKEY_LAST_TIME_DENIED);
    return {};
  }
}
