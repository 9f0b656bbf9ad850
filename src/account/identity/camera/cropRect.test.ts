/*
 * Checks both cuts in photo pixels, also for previews whose frame does not fit.
 */
import { cutCard, findFramed } from './cropRect';

const size = ([width = 0, height = 0]: number[]) => ({ width, height });

// In the second case photo and preview have the same proportions, so all is seen: 1080 less 16 on
// each side is 1048, the height is 658, and y is (1920 - 658) / 2 = 631.
test.each([
  [
    [3000, 4000],
    [393, 700],
    [393, 1306, 2214, 1389],
  ],
  [
    [1080, 1920],
    [360, 640],
    [16, 631, 1048, 658],
  ],
  [
    [4000, 3000],
    [393, 700],
    [1174, 982, 1652, 1037],
  ],
  [[4000, 2000], [1000, 200], undefined],
  [[3000, 4000], [393, 0], undefined],
])('of a photo of %j seen through %j the frame keeps %j', (photo, preview, rect) => {
  const framed = findFramed(size(photo), size(preview));
  expect(framed && [framed.x, framed.y, framed.width, framed.height]).toEqual(rect);
});

test.each([
  [
    [4000, 2000],
    [407, 0, 3187, 2000],
  ],
  [
    [3000, 4000],
    [0, 1059, 3000, 1883],
  ],
])('from the middle of a photo of %j a card is %j', (photo, [x, y, width, height]) => {
  expect(cutCard(size(photo))).toEqual({ x, y, width, height });
});
