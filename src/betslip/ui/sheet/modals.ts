import { useUnifiedRouter } from '@/app/router';
import { removeModal } from '@/kit/modals';

export const SLIP_MODALS = {
  SHEET: 'betSlip',
  CONFLICT: 'betSlipCategoryConflict',
  ODDS: 'betSlipOddsModal',
  TAX: 'betSlipTaxModal',
  SYSTEMS: 'SystemCombinations',
} as const;

export const closeBetSlip = () => removeModal(SLIP_MODALS.SHEET);

/** Opens a screen and closes the sheet, which would cover it. */
export function useLeaveSlipFor() {
  const router = useUnifiedRouter();
  return ({ path }: { path: string }) => {
    router({ path });
    closeBetSlip();
  };
}
