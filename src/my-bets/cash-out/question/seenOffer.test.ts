import { firstOffer, nextOffer } from './seenOffer';

test.each([
  ['that rises is read at once', [10, 12], undefined],
  ['that falls at all is not', [10, 9.99], 9.99],
  ['that wavers is back as soon as it is nearly as good', [10, 9.6, 9.9], undefined],
  ['that has fallen far stays unread while it wavers down there', [10, 8, 8.5, 8.2], 8],
  ['that falls further is a new one', [10, 8, 8.5, 7.9], 7.9],
  ['that slides down in waves is not read on its way', [10, 9.4, 9.6, 8.7, 8.9], 8.7],
])('an offer %s', (_, [first, ...others], unread) => {
  expect(others.reduce(nextOffer, firstOffer(first!)).unread).toBe(unread);
});
