import { sendToGateway } from './gateway';

/** A JSON document of the content server, unchecked. The timestamp gets past every cache. */
export async function fetchCdnDocument(path: string): Promise<unknown> {
  const { data } = await sendToGateway(path, { params: { timestamp: Date.now() } });
  return data;
}
