/** What a line or card spends on its padding and on the gaps between names, score and odds. */
const REST_OF_LINE = 32;
/** "Tomaszews…" still says who plays, "To…" does not. */
export const LEAST_NAMES_WIDTH = 80;

interface Line {
  width: number;
  /** Of the odds or badges beside names and score. */
  besides?: number;
  boxScale: number;
}

/** What the names leave to the score, measured at the usual text size. */
export const scoreRoomOf = ({ width, besides = 0, boxScale }: Line) =>
  (width - REST_OF_LINE - besides) / boxScale - LEAST_NAMES_WIDTH;
