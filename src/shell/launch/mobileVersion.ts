import { z } from 'zod';
import { MOBILE_VERSION_URL } from '@/app/endpoints';
import { askGateway } from '@/app/gateway';
import { optionalFields } from '@/kit/data';
import { createStore } from '@/kit/state';
import { appVersion } from '@/platform/appVersion';

/** Switched off, nothing is asked and every version counts as the latest. */
const IS_ENABLED: boolean = true;
/** The whole app waits for this answer. After so long it says so, and a late answer still counts. */
const PATIENCE_MS = 5000;
const TIMEOUT_MS = 30_000;

const MobileVersionStatusEnum = z.enum(['REQUIRED', 'OPTIONAL', 'LATEST']);
const ChnagelogSchema = z.object({ title: z.string(), description: z.string() });

const MobileVersionResponse = z
  .object({
    updateStatus: MobileVersionStatusEnum,
    // None of them may keep the app closed, or an update from a phone.
    ...optionalFields({ downloadUrl: z.string(), changelog: ChnagelogSchema }),
  })
  .transform(({ updateStatus, ...update }) => ({
    ...update,
    isAppVersionChecked: updateStatus === 'LATEST',
    isUpdateRequired: updateStatus === 'REQUIRED',
  }));

interface MobileVersion extends z.output<typeof MobileVersionResponse> {
  isEnabled: boolean;
  isFetched: boolean;
  /** The last request failed, or takes too long. The answer before it stays. */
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
let answers = 0;

/** Never rejects, and is over after PATIENCE_MS at the latest. Callers that meet share one request. */
export function refetchMobileVersion(): Promise<void> {
  request ??= ask().finally(() => (request = undefined));
  return request;
}

function ask() {
  const answersBefore = answers;
  function hold() {
    // A request that was overtaken by a newer one's answer no longer matters.
    if (answers === answersBefore) useMobileVersion.setState({ isFetched: true, hasError: true });
  }
  const patience = new Promise((resolve) => setTimeout(resolve, PATIENCE_MS));
  return Promise.race([fetchVersion().catch(hold), patience.then(hold)]);
}

async function fetchVersion() {
  const { isEnabled, hasError } = useMobileVersion.getState();
  const answer = await askGateway(`${MOBILE_VERSION_URL}/${appVersion}`, MobileVersionResponse, {
    params: { platform: 'android' },
    timeoutMs: TIMEOUT_MS,
    // Once for an outage, not every few seconds from every phone.
    reportAs: hasError ? undefined : '[mobile-version]',
  });
  answers++;
  useMobileVersion.setState({ ...answer, isEnabled, isFetched: true, hasError: false }, true);
}
