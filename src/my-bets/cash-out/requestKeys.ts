// The keys under which the requests about a bet are guarded and remembered.

const CASHOUT = 'cashout ';
const TARGET = 'auto-cashout ';

export const cashoutRequestOf = (myBetId: string) => CASHOUT + myBetId;

export const targetRequestOf = (myBetId: string) => TARGET + myBetId;

/** The bet of a cash-out request; nothing for any other one. */
export const betOfCashoutRequest = (key: string) =>
  key.startsWith(CASHOUT) ? key.slice(CASHOUT.length) : undefined;

export const isBetRequest = (key: string) => key.startsWith(CASHOUT) || key.startsWith(TARGET);
