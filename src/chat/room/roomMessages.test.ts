/*
 * Checks which request, if any, readRoomMessage finds in a message. A numeric barcode is no copy
 * request: with showList the message falls through to the picker, and alone it gives undefined, as
 * does a barcode of dots.
 */
import { readRoomMessage } from './roomMessages';

const repeat = (data: object, more?: object) => ({ type: 'betRepeat', body: { data, ...more } });
const COPY = { type: 'copy-coupon', barcode: '50001' };

test.each([
  [repeat({ barcode: '50001' }), COPY],
  [repeat({ barcode: '50001' }, { action: 'showList' }), COPY],
  [repeat({ barcode: 50001 }, { action: 'showList' }), { type: 'pick-coupon' }],
  [{ body: { action: 'showList' } }, { type: 'pick-coupon' }],
  [{ type: 'app', body: { action: 'loaded' } }, { type: 'loaded' }],
  [repeat({ barcode: 50001 }), undefined],
  [repeat({ barcode: '..' }), undefined],
  [{ type: 'app', body: 'loaded' }, undefined],
  [{ type: 'betRepeat' }, undefined],
])('%j asks for %j', (message, request) => {
  expect(readRoomMessage(message)).toEqual(request);
});
