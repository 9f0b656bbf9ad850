/*
 * Passes tracking events to the CRM SDK through callSdk. The event name picks the call: the two
 * reserved names sign the customer in or out, and other names are emitted with a numeric amount
 * and the parameters as JSON. Sign-in carries the same JSON beside the configuration.
 */
import { isRecord } from '@/kit/data';
import type { EventParams } from '@/platform/analytics';
import { crm } from '@/platform/crm';
import { SOLITICS_CONFIG } from '../../constants';
import { callSdk } from './callSdk';

export const CRM_SIGN_IN = 'soliticsLogin';
export const CRM_SIGN_OUT = 'soliticsLogout';

export function initSolitics(): void {
  callSdk(() => crm.initialize());
}

export const soliticsInstance = {
  logEvent(name: string, params: EventParams = {}): void {
    callSdk(() => {
      if (name === CRM_SIGN_IN) signIn(params);
      else if (name === CRM_SIGN_OUT) crm.signOut();
      else crm.emitEvent(name, amountOf(name, params), customFields(params));
    });
  },
};

export const soliticsPopup = {
  register: (allowed: boolean) =>
    callSdk(() => crm.setPromotionDelegate({ shouldOpen: () => allowed })),
  cancel: () => callSdk(() => crm.dismissPromotion()),
};

function signIn(params: EventParams): void {
  const { memberId, email } = params;
  // Zero and an empty string are no member either, so such a sign-in is dropped before it reaches
  // the SDK.
  if (!memberId || (typeof memberId !== 'string' && typeof memberId !== 'number')) return;
  crm.signIn({
    memberId: String(memberId),
    email: typeof email === 'string' ? email : '',
    ...SOLITICS_CONFIG,
    customFields: customFields(params),
  });
}

function customFields(params: EventParams): string {
  // The parameters are spread last, so one named source would replace 'mobile'.
  return JSON.stringify({ source: 'mobile', ...params });
}

function amountOf(name: string, { bet_stake, withdrawal }: EventParams): number {
  const isBet = name === 'place_bet' || name === 'error_bet';
  const isWithdrawal = name === 'withdrawal' || name === 'error_withdrawal';
  // For other events this is false, which the type check turns into 0; so does a withdrawal value
  // of '100', being text.
  const amount = isBet ? bet_stake : isWithdrawal && isRecord(withdrawal) && withdrawal.value;
  return typeof amount === 'number' ? amount : 0;
}
