const BONUS = {
  name: 'vm_common:account.bonuses.modal.bonus',
  activated: 'vm_common:account.bonuses.toast.bonusActivateSuccess',
  notActivated: 'vm_common:account.bonuses.toast.bonusActivateError',
  notCancelled: 'vm_common:account.bonuses.toast.bonusCancelError',
};

const FREE_BET: typeof BONUS = {
  name: 'vm_common:account.bonuses.modal.freebet',
  activated: 'vm_common:account.bonuses.toast.freebetActivateSuccess',
  notActivated: 'vm_common:account.bonuses.toast.freebetActivateError',
  notCancelled: 'vm_common:account.bonuses.toast.freebetCancelError',
};

export const getOfferTexts = (isBonus: boolean) => (isBonus ? BONUS : FREE_BET);
