import { placeArrow, placeBubble } from './placement';

const SIZES = {
  bubble: { width: 120, height: 30 },
  viewport: { width: 360, height: 600 },
  gap: 14,
};
const at = (x: number, y: number) => ({ x, y, width: 40, height: 20 });

test.each([
  ['top', at(80, 200), { left: 40, top: 156 }],
  ['bottom', at(80, 200), { left: 40, top: 234 }],
  ['left', at(200, 200), { left: 66, top: 195 }],
  ['right', at(80, 200), { left: 134, top: 195 }],
  ['top', at(0, 0), { left: 8, top: 8 }],
  ['bottom', at(320, 580), { left: 232, top: 562 }],
] as const)('a bubble %s of %j stands at %j', (placement, trigger, position) => {
  expect(placeBubble({ ...SIZES, placement, trigger })).toEqual(position);
});

test.each([
  ['top', 'center', 0, { bottom: -6, left: 102 }],
  ['bottom', 'start', 4, { top: -6, left: 4 }],
  ['bottom', 'end', 4, { top: -6, left: 24 }],
  ['left', 'center', 2, { right: -6, top: 11 }],
] as const)('the arrow of a bubble %s, at %s', (placement, arrowPosition, arrowOffset, place) => {
  const pushedInside = { trigger: at(320, 200), position: { left: 232, top: 195 } };
  expect(placeArrow({ ...pushedInside, placement, arrowPosition, arrowOffset })).toEqual(place);
});
