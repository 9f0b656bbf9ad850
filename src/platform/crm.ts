interface CrmMember {
  memberId: string;
  email: string;
  brand: string;
  popupToken: string;
  branch: string;
  /** JSON text. */
  customFields: string;
}

interface Crm {
  initialize(): void;
  signIn(member: CrmMember): void;
  signOut(): void;
  emitEvent(name: string, amount: number, customFields: string): void;
  /** Replaces any earlier delegate. */
  setPromotionDelegate(delegate: { shouldOpen: () => boolean }): void;
  dismissPromotion(): void;
}

// The CRM's maker publishes no package, so a phone sends nothing yet. Its SDK is called from here.
export const crm: Crm = {
  initialize() {},
  signIn() {},
  signOut() {},
  emitEvent() {},
  setPromotionDelegate() {},
  dismissPromotion() {},
};
