import { BetSlipBonusType, type BetSlipBooster } from '@/betslip/model';

const PROGRESS_KEYS = {
  [BetSlipBonusType.BOOSTER]: {
    one: 'sb_betSlip:bonusAddOneText',
    few: 'sb_betSlip:bonusAddText',
    many: 'sb_betSlip:bonusAddManyText',
  },
  [BetSlipBonusType.TAX_FREE]: {
    one: 'sb_betSlip:taxFreeAddOneText',
    few: 'sb_betSlip:taxFreeAddMore',
    many: 'sb_betSlip:taxFreeAddMany',
  },
};

/** What is still missing for a bonus that has not been granted. */
export function progressText(type: BetSlipBonusType, bonus: BetSlipBooster) {
  const { one, few, many } = PROGRESS_KEYS[type];
  const several = bonus.bonusNeeded >= 5 ? many : few;
  return {
    i18nKey: bonus.bonusNeedOneMore ? one : several,
    values: { selectionCount: bonus.bonusNeeded, bonusPercentage: bonus.bonusNextPercentage },
  };
}

/** Without a next step there is nothing to promise: "0%" is no booster. */
export const hasNextStep = ({ bonusGrantedMax, bonusNextPercentage }: BetSlipBooster) =>
  bonusGrantedMax || bonusNextPercentage > 0;

/** The booster's next step. Beside tax free it begins later. */
export function nextStepText(booster: BetSlipBooster, isTaxFreeMax: boolean) {
  const step = (i18nKey: string, addMoreValue = 1) => ({
    i18nKey,
    values: { bonusPercentage: booster.bonusNextPercentage, addMoreValue },
  });
  const { taxFreeThresholdSelections: needed, bonusQualifiedSelections: qualified } = booster;

  if (!isTaxFreeMax) return step('sb_betSlip:bonusAddMore');
  return needed > booster.bonusSelectionsThreshold
    ? step('sb_betSlip:bonusAddMoreMany', needed - qualified)
    : step('sb_betSlip:bonusAddMoreSingle');
}
