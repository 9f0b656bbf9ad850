const CHANGE_ODS_TYPE = { INCREASE: 'INCREASE', DECREASE: 'DECREASE' } as const;

export type ChangeOddsType = keyof typeof CHANGE_ODS_TYPE;

export interface Price {
  odds?: number;
  isLocked: boolean;
  /** Whether changes are marked at all. */
  isChangeOddsType: boolean;
}

export interface OddsMemory {
  /** The price last given, usable or not. */
  seen?: number;
  /** The price to compare the next one with. */
  remembered?: number;
  /** A new object for each marked change, so that each one starts the mark's time anew. */
  mark?: { type: ChangeOddsType };
}

/** Takes in a price; gives the same memory back when the price is the one already seen. */
export function seePrice(
  memory: OddsMemory,
  { odds, isLocked, isChangeOddsType }: Price,
): OddsMemory {
  if (Object.is(odds, memory.seen)) return memory;

  const before = memory.remembered;
  const now = isLocked || !odds ? undefined : odds;
  if (!before || !now || !isChangeOddsType)
    return { seen: odds, remembered: now, mark: memory.mark };

  const type = now > before ? CHANGE_ODS_TYPE.INCREASE : CHANGE_ODS_TYPE.DECREASE;
  return { seen: odds, remembered: now, mark: { type } };
}
