// The keys under which the requests about a bet are guarded and remembered.

const CASHOUT = 'cashout ';

export const cashoutRequestOf = (myBetId: string) => CASHOUT + myBetId;

export const targetRequestOf = (myBetId: string) => `auto-cashout ${myBetId}`;

/** The bet of a cash-out request; nothing for any other one. */
export const betOfCashoutRequest = (key: string) =>
  key.startsWith(CASHOUT) ? key.slice(CASHOUT.length) : undefined;
