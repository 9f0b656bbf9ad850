/**
 * Keeps the translation keys for bonuses and free bets in two tables of the same shape. The cards
 * call getOfferTexts with the isBonus of an offer and pass the chosen key to t, so they need no
 * branch of their own. The values are keys, not texts, and must be translated before they are
 * shown.
 */
const BONUS = {
  /** Within a sentence. */
  name: 'vm_common:account.bonuses.modal.bonus',
  title: 'vm_core:core.navigation.funds.modal.bonus',
  // The buttons on its card.
  terms: 'vm_core:myAccount.bonuses.action.showCompetitions',
  activate: 'vm_common:account.bonuses.button.activateBonus',
  deactivate: 'vm_common:account.bonuses.button.deactivateBonus',
  // The buttons in the pop-up.
  accept: 'vm_core:myAccount.bonuses.action.accept',
  decline: 'vm_core:myAccount.bonuses.action.cancel',
  // How a request went.
  activated: 'vm_common:account.bonuses.toast.bonusActivateSuccess',
  notActivated: 'vm_common:account.bonuses.toast.bonusActivateError',
  onlyCancelled: 'vm_common:account.bonuses.toast.bonusSwitchError',
  notCancelled: 'vm_common:account.bonuses.toast.bonusCancelError',
};

/**
 * The type is taken from BONUS, so a key added there must be added here too before the code
 * compiles.
 */
const FREE_BET: typeof BONUS = {
  name: 'vm_common:account.bonuses.modal.freebet',
  title: 'vm_core:core.navigation.funds.modal.freebet',
  terms: 'vm_core:myAccount.freebets.action.showCompetitions',
  activate: 'vm_common:account.bonuses.button.activateFreebet',
  deactivate: 'vm_common:account.bonuses.button.deactivateFreebet',
  accept: 'vm_core:myAccount.freebets.action.accept',
  decline: 'vm_core:myAccount.freebets.action.cancel',
  activated: 'vm_common:account.bonuses.toast.freebetActivateSuccess',
  notActivated: 'vm_common:account.bonuses.toast.freebetActivateError',
  onlyCancelled: 'vm_common:account.bonuses.toast.freebetSwitchError',
  notCancelled: 'vm_common:account.bonuses.toast.freebetCancelError',
};

/** The texts in which the two kinds of offers differ. */
export const getOfferTexts = (isBonus: boolean) => (isBonus ? BONUS : FREE_BET);
