import { CAROUSEL_GAP, CAROUSEL_ITEM_WIDTH } from './sizes';

export const PAGE_WIDTH = CAROUSEL_ITEM_WIDTH + CAROUSEL_GAP;

/** In units a second. A faster finger turns the page however short its way was. */
const FLING_SPEED = 150;
/** A finger at rest turns it once it has drawn this share of the next one in. */
const TURNING_SHARE = 1 / 3;

interface Drop {
  translationX: number;
  velocityX: number;
}

/** Where the row comes to rest when the finger lifts at `offset`, which falls towards later pages. */
export function restingOffset(offset: number, { translationX, velocityX }: Drop) {
  'worklet';
  const isFling = Math.abs(velocityX) > FLING_SPEED;
  const lean = isFling
    ? Math.sign(velocityX) / 2
    : Math.sign(translationX) * (1 / 2 - TURNING_SHARE);
  return Math.round(offset / PAGE_WIDTH + lean) * PAGE_WIDTH;
}
