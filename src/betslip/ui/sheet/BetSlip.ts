/*
 * Puts the slip's mobile sheet and desktop panel under one name.
 */
import { BetSlipPanel } from './BetSlipPanel';
import { BetSlipSheet } from './BetSlipSheet';

export const BetSlip = { Mobile: BetSlipSheet, Desktop: BetSlipPanel };
