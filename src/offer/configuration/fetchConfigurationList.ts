import { z } from 'zod';
import { BOT_BACKOFFICE_API } from '@/app/endpoints';
import { sendToGateway } from '@/app/gateway';
import { parseOrReport } from '@/kit/data';

const SOURCE = 'offerConfiguration';

/**
 * Gives nothing when the request fails: the app starts and works without each of these lists. A
 * record that does not fit is reported and costs only itself.
 */
export async function fetchConfigurationList<S extends z.ZodType>(path: string, record: S) {
  const answer = await sendToGateway(BOT_BACKOFFICE_API + path).catch(() => undefined);
  const list = answer && parseOrReport(z.array(z.unknown()), answer.data, SOURCE);
  return list
    ?.map((item) => parseOrReport(record, item, SOURCE))
    .filter((item) => item !== undefined);
}
