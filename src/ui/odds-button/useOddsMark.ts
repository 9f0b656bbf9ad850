import { useEffect, useState } from 'react';
import { seePrice, type OddsMemory, type Price } from './oddsMark';

const MARK_MS = 3000;

const withoutMark = (memory: OddsMemory) => (memory.mark ? { ...memory, mark: undefined } : memory);

/** Which way the price last moved, for a while after the move. */
export function useOddsMark(price: Price) {
  const [held, setHeld] = useState(() => seePrice({}, price));

  // Worked out while rendering, not in an effect: a price and its arrow arrive in one commit.
  const memory = seePrice(held, price);
  if (memory !== held) setHeld(memory);

  const { mark } = memory;
  useEffect(() => {
    if (!mark) return undefined;
    const timer = setTimeout(() => setHeld(withoutMark), MARK_MS);
    return () => clearTimeout(timer);
  }, [mark]);

  return { changeOddsType: mark?.type, clearMark: () => setHeld(withoutMark) };
}
