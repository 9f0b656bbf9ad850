import { generateUUID4 } from '@/platform/uuid';
import { appStorage } from './appStorage';

const DEVICE_ID_KEY = 'DEVICE_ID';

let pending: Promise<string> | undefined;

/** The id of this installation. Overlapping first calls share one, so only one is ever made. */
export function getDeviceId(): Promise<string> {
  pending ??= readOrCreate().finally(() => (pending = undefined));
  return pending;
}

async function readOrCreate() {
  const stored = await appStorage.getData(DEVICE_ID_KEY);
  if (stored) return stored;
  const created = generateUUID4();
  await appStorage.setData(DEVICE_ID_KEY, created);
  return created;
}
