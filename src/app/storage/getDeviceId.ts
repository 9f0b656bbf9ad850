import { z } from 'zod';
import { generateUUID4 } from '@/platform/uuid';
import { appStorage } from './appStorage';

const DEVICE_ID_KEY = 'DEVICE_ID';

/** The account platform refuses every call with an id of another form. */
const DeviceId = z.guid();

let known: Promise<string> | undefined;

/** The id of this installation; on a phone that can store none, that of this run. */
export const getDeviceId = (): Promise<string> => (known ??= readOrCreate());

async function readOrCreate() {
  const stored = DeviceId.safeParse(await appStorage.getData(DEVICE_ID_KEY));
  if (stored.success) return stored.data;
  const created = generateUUID4();
  await appStorage.setData(DEVICE_ID_KEY, created);
  return created;
}
