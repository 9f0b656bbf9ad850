import { sendToGateway } from './gateway';

/** A JSON document of the content server, unchecked. The timestamp gets past every cache. */
export async function fetchCdnDocument(path: string, signal?: AbortSignal): Promise<unknown> {
  const { data } = await sendToGateway(path, { params: { timestamp: Date.now() }, signal });
  return data;
}
