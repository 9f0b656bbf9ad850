import type { AxiosResponse } from 'axios';
import { z } from 'zod';
import { UserApiClient, X_ODDS_SESSION } from '@/app/account';
import { isRecord } from '@/kit/data';
import type { CreationOptions, RequestOptions } from '@/platform/passkeys';

/** The customer who has just given the right password waits meanwhile. */
const ENROLMENT_TIMEOUT_MS = 2500;

const Outcome = z.object({ success: z.boolean().nullish() });

// The options are the device's business, and reach it as they came.
const Enrolment = z.object({
  publicKey: z.custom<CreationOptions>(isRecord),
  request: z.object({ requestId: z.string() }),
});
export type Enrolment = z.infer<typeof Enrolment>;

const StartRegistrationResponseSchema = Outcome.extend({ response: Enrolment.nullish() });

const StartAuthenticationResponseSchema = z.object({
  response: z.object({
    request: z.object({
      requestId: z.string(),
      publicKeyCredentialRequestOptions: z.custom<RequestOptions>(isRecord),
    }),
  }),
});

const FinishAuthenticationResponseSchema = z.object({
  response: z.object({ userHandle: z.string() }),
});

export async function startRegistration(login: string) {
  const path = `/biometric/startRegistration/${encodeURIComponent(login)}`;
  const answer = documentOf(await UserApiClient.get(path, { timeout: ENROLMENT_TIMEOUT_MS }));
  return succeeded(answer) ? StartRegistrationResponseSchema.parse(answer) : 'refused';
}

/** `token` is that of the sign-in in progress, which the session store does not hold yet. */
export async function finishRegistration(enrolment: Enrolment, credential: object, token: string) {
  const { publicKey, request } = enrolment;
  const body = {
    finishRegistrationData: { credential: completed(credential), requestId: request.requestId },
    login: publicKey.user.displayName,
    userIdentity: publicKey.user.id,
  };
  const answer = await UserApiClient.post('/biometric/finishRegistration', body, {
    headers: { [X_ODDS_SESSION]: token },
    timeout: ENROLMENT_TIMEOUT_MS,
  });
  return succeeded(documentOf(answer));
}

export async function startAuthentication(login: string) {
  const path = `/biometric/startAuthentication/${encodeURIComponent(login)}`;
  const answer = documentOf(await UserApiClient.get(path));
  if (!succeeded(answer)) return 'refused';
  return StartAuthenticationResponseSchema.parse(answer).response.request;
}

/** Gives the code that opens the session. */
export async function finishAuthentication(requestId: string, credential: object) {
  const body = { credential: completed(credential), requestId };
  const answer = await UserApiClient.post('/biometric/finishAuthentication', body);
  return FinishAuthenticationResponseSchema.parse(documentOf(answer)).response.userHandle;
}

/** These answers have no envelope: the body is a text that holds JSON. */
function documentOf(answer: AxiosResponse<string>): unknown {
  return JSON.parse(answer.data);
}

function succeeded(answer: unknown): boolean {
  return Outcome.parse(answer).success === true;
}

/** The server insists on extension results, and not every device gives them. */
function completed(credential: object): object {
  return { clientExtensionResults: { credProps: { rk: false } }, ...credential };
}
