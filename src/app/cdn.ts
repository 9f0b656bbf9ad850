import type { z } from 'zod';
import { askGateway, type GatewayQuestion } from './gateway';

/** A JSON document of the content server, checked. The timestamp gets past every cache. */
export function fetchCdnDocument<S extends z.ZodType>(
  path: string,
  schema: S,
  options?: Pick<GatewayQuestion, 'reportAs' | 'signal'>,
): Promise<z.output<S>> {
  return askGateway(path, schema, { ...options, params: { timestamp: Date.now() } });
}
