import { z } from 'zod';
import { parseOrReport, recordByRecord } from '@/kit/data';
import { createPersistedStore } from '@/kit/state';
import { TINY_URL_CONFIG_PATH } from '../endpoints';
import { sendToGateway } from '../gateway';

const TinyUrlMap = z.record(z.string(), z.string());

/** From a short path, without its leading "/", to the path that it stands for. */
export type TinyUrlMap = z.infer<typeof TinyUrlMap>;

export const useTinyUrlStore = createPersistedStore<{ tinyUrl: TinyUrlMap }>(
  {
    name: 'tiny-url',
    mayBeOld: true,
    schema: z.object({ tinyUrl: TinyUrlMap }),
    pick: ({ tinyUrl }) => ({ tinyUrl }),
  },
  () => ({ tinyUrl: {} }),
);

let pending: Promise<void> | undefined;

/** Never rejects: without a usable answer the map of an earlier launch goes on serving. */
export function loadTinyUrls(): Promise<void> {
  pending ??= sendToGateway(TINY_URL_CONFIG_PATH).then(
    ({ data }) => {
      pending = undefined;
      const tinyUrl = parseOrReport(recordByRecord(TinyUrlMap), data, 'tinyUrl');
      if (tinyUrl) useTinyUrlStore.setState({ tinyUrl });
    },
    () => {
      pending = undefined;
    },
  );
  return pending;
}
