export { Amount } from './Amount';
export { FormattedOdds } from './FormattedOdds';
