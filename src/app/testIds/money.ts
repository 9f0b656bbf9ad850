/** @public */
export const balanceWithCurrencyTestProps = {
  balanceWithCurrency: 'balance-with-currency',
} as const;

/**
 * The beginning "deposit-" is shared with depositButton of paymentTestProps, so a search by it
 * finds more than these three.
 */
export const depositTestProps = {
  amountInput: 'deposit-amount-input',
  blikInput: 'deposit-blik-input',
  blikRegulation: 'deposit-blik-regulation',
} as const;

/**
 * The texts of freebet, bonus and actionBtn begin with "funds-" but not with "funds-button-".
 */
export const fundsButtonTestProps = {
  button: 'funds-button',
  title: 'funds-button-title',
  balance: 'funds-button-balance',
  currency: 'funds-button-currency',
  freebet: 'funds-freebet',
  bonus: 'funds-bonus',
  actionBtn: 'funds-action-button',
} as const;

/**
 * The bare "money" also begins three other texts here, so only an exact match singles out the
 * input.
 */
export const paymentTestProps = {
  moneyInput: 'money',
  moneyInputCurrency: 'money-input-currency',
  moneyHelperText: 'money-helper-text',
  moneyButtonGroup: 'money-button-group',
  withdrawButton: 'withdraw-button',
  depositButton: 'deposit-button',
} as const;
