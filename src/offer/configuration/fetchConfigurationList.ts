import { z } from 'zod';
import { BOT_BACKOFFICE_API } from '@/app/endpoints';
import { askGateway } from '@/app/gateway';
import { parseOrReport } from '@/kit/data';

/** Rejects when no list comes. A record that does not fit is reported and costs only itself. */
export async function fetchConfigurationList<S extends z.ZodType>(path: string, record: S) {
  const list = await askGateway(BOT_BACKOFFICE_API + path, z.array(z.unknown()));
  return list
    .map((item) => parseOrReport(record, item, 'offerConfiguration'))
    .filter((item) => item !== undefined);
}
