import { z } from 'zod';
import { MOBILE_VERSION_URL } from '@/app/endpoints';
import { askGateway } from '@/app/gateway';
import { createStore } from '@/kit/state';
import { appVersion } from '@/platform/appVersion';

/** Switched off, nothing is asked and every version counts as the latest. */
const IS_ENABLED: boolean = true;
/** The whole app waits for this answer. */
const TIMEOUT_MS = 5000;

const MobileVersionStatusEnum = z.enum(['REQUIRED', 'OPTIONAL', 'LATEST']);
const ChnagelogSchema = z.object({ title: z.string(), description: z.string() });

const MobileVersionResponse = z
  .object({
    updateStatus: MobileVersionStatusEnum,
    latestVersion: z.string().optional(),
    downloadUrl: z.string().optional(),
    changelog: ChnagelogSchema.nullish(),
  })
  .transform(({ updateStatus, ...update }) => ({
    ...update,
    isAppVersionChecked: updateStatus === 'LATEST',
    isUpdateRequired: updateStatus === 'REQUIRED',
  }));

interface MobileVersion extends z.output<typeof MobileVersionResponse> {
  isEnabled: boolean;
  isFetched: boolean;
  /** The last request failed. The answer before it stays. */
  hasError: boolean;
}

// Not in the query cache, which forgets an error while it asks again: the hold would flicker.
export const useMobileVersion = createStore<MobileVersion>(() => ({
  isEnabled: IS_ENABLED,
  isFetched: false,
  hasError: false,
  isAppVersionChecked: !IS_ENABLED,
  isUpdateRequired: false,
}));

let request: Promise<void> | undefined;

/** Never rejects. Callers that meet share one request. */
export function refetchMobileVersion(): Promise<void> {
  request ??= ask().finally(() => (request = undefined));
  return request;
}

async function ask() {
  const { isEnabled, hasError } = useMobileVersion.getState();
  try {
    const answer = await askGateway(`${MOBILE_VERSION_URL}/${appVersion}`, MobileVersionResponse, {
      params: { platform: 'android' },
      timeoutMs: TIMEOUT_MS,
      // Once for an outage, not every few seconds from every phone.
      reportAs: hasError ? undefined : '[mobile-version]',
    });
    useMobileVersion.setState({ ...answer, isEnabled, isFetched: true, hasError: false }, true);
  } catch {
    useMobileVersion.setState({ isFetched: true, hasError: true });
  }
}
