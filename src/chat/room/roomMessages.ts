import { z } from 'zod';

/** It becomes a piece of a path, where dots alone would be steps upwards. */
const Barcode = z.string().regex(/[^.]/);

const CopyRequest = z.object({
  type: z.literal('betRepeat'),
  body: z.object({ data: z.object({ barcode: Barcode }) }),
});
const ListRequest = z.object({ body: z.object({ action: z.literal('showList') }) });
const Loaded = z.object({
  type: z.literal('app'),
  body: z.object({ action: z.literal('loaded') }),
});

/** In the order in which they count when a message fits several. */
const RoomMessage = z.union([
  CopyRequest.transform(({ body }) => ({ type: 'copy-coupon', ...body.data }) as const),
  ListRequest.transform(() => ({ type: 'pick-coupon' }) as const),
  Loaded.transform(() => ({ type: 'loaded' }) as const),
]);

/** What a room's page asks of the app. Most of what it says is not meant for us. */
export const readRoomMessage = (message: unknown) => RoomMessage.safeParse(message).data;

/** Gives the pages the channel to which they speak. */
export const messageReceiveScript = `
  window.WatchersChannel = {
    postMessage(message) {
      try {
        const text = typeof message === 'string' ? message : JSON.stringify(message);
        window.ReactNativeWebView.postMessage(text);
      } catch (error) {
        console.error('WatchersChannel postMessage failed:', error);
      }
    },
  };`;
