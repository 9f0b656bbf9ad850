import type { AxiosRequestConfig } from 'axios';
import type { z } from 'zod';
import { UserApiClient } from './client';

type Options = Pick<AxiosRequestConfig, 'headers' | 'params' | 'signal'>;

/** Reads a path of the account's API, checked. Throws when the call fails or the answer does not fit. */
export async function askAccount<S extends z.ZodType>(
  path: string,
  schema: S,
  options?: Options,
): Promise<z.output<S>> {
  return schema.parse((await UserApiClient.get<unknown>(path, options)).data);
}
