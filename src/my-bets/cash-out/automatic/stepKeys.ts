/**
 * Keys shared by the stepper's table and each `goTo`, kept as literal types.
 */
export const AUTO_CASHOUT_MODAL_STEP_KEYS = {
  AUTO_CASHOUT: 'auto-cashout',
  HOW_AUTO_CASHOUT_WORK: 'how-auto-cashout-work',
  CASHOUT_NOW: 'cashout-now',
  CHANGE_AUTO_CASHOUT: 'change-auto-cashout',
  AUTO_CASHOUT_EXIT: 'auto-cashout-exit',
} as const;
