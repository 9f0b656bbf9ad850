// The one client for the sportsbook's gateway and the content server.
import axios, { type AxiosResponse } from 'axios';
import type { z } from 'zod';
import { captureException } from '@/kit/reporting';
import { JSON_ONLY } from './jsonOnly';

/** Android has no time-out of its own: without one a request on a dead line waits for ever. */
const TIMEOUT_MS = 10_000;
const UNAUTHORIZED = 401;

export interface GatewayRequest {
  params?: Record<string, string | number>;
  /** With a body the request is a POST. */
  body?: unknown;
  /** One that is null is left out. */
  headers?: Record<string, string | null>;
  timeoutMs?: number;
  signal?: AbortSignal;
}

export interface GatewayQuestion extends GatewayRequest {
  /** The tag under which a failure goes to the crash reporter. Without one it is only thrown. */
  reportAs?: string;
}

/** The answer's body, checked. Throws when the request fails or the body does not fit. */
export async function askGateway<S extends z.ZodType>(
  url: string,
  schema: S,
  question?: GatewayQuestion,
): Promise<z.output<S>> {
  return (await askGatewayWithStatus(url, schema, question)).data;
}

/** The same, for a caller to whom the HTTP status of a success matters. */
export async function askGatewayWithStatus<S extends z.ZodType>(
  url: string,
  schema: S,
  { reportAs, ...request }: GatewayQuestion = {},
): Promise<{ status: number; data: z.output<S> }> {
  try {
    const { status, data } = await sendToGateway(url, request);
    return { status, data: schema.parse(data) };
  } catch (error) {
    if (reportAs) captureException(error, { tags: { type: reportAs } });
    throw error;
  }
}

let onUnauthorized = () => {};

/** `listen` runs when the gateway does not know the session, which it says without a reason. */
export function watchUnauthorized(listen: () => void) {
  onUnauthorized = listen;
}

/** The bare answer, for a caller that treats a failed request and an odd body differently. */
export function sendToGateway(
  url: string,
  { params, body, headers, timeoutMs = TIMEOUT_MS, signal }: GatewayRequest = {},
): Promise<AxiosResponse<unknown>> {
  // Not `fetch`: only what axios sends is kept from going out twice (plugins/withoutRepeatedPosts.js).
  return axios.request({
    ...JSON_ONLY,
    url,
    method: body === undefined ? 'get' : 'post',
    params,
    data: body,
    headers,
    timeout: timeoutMs,
    signal,
    validateStatus(status) {
      if (status === UNAUTHORIZED) onUnauthorized();
      return status >= 200 && status < 300;
    },
  });
}
