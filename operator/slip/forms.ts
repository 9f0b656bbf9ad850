/*
 * Checks single values of slip forms; amounts stay text and need exactly two decimals, so "10.00"
 * passes while "10" and "10.5" fail.
 */
import { z } from 'zod';

export const amountText = z.string().regex(/^\d+\.\d\d$/, 'expected an amount like "10.00"');
export const combinationType = z.string().regex(/^\d+\/\d+$/, 'expected a system like "2/3"');
export const walletType = z.enum(['REAL_MONEY', 'FREE_BET', 'BONUS']);
export const currency = z.literal('PLN');
