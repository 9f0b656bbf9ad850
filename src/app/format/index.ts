export { DATE_FORMATS, formatDate, type DateInput } from './dates';
export { filterInputValue, type CurrencyConfig, type InputType } from './filterInputValue';
export { formatCurrencyNumber } from './formatCurrencyNumber';
export { CURRENCY, getCurrencyFormat } from './money';
export { formatOdds } from './odds';
export { useCurrencyAmount } from './useCurrencyAmount';
export { useDateFormats } from './useDateFormats';
