export { clockTextOf, isPriceLocked, redCardCountsOf } from './matchRules';
