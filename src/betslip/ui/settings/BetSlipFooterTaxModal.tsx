/*
 * Explains the gaming tax in a modal. The paragraph on the base tax is there at all times; the one
 * on the tax on a win, with its amounts, is added only if the slip's total says that such a tax
 * applies.
 */
import { CURRENCY } from '@/app/format';
import { useRazoruzuTranslation } from '@/app/i18n';
import { BASE_TAX_PERCENT, betSlipTotalSelector, useBetSlipStore } from '@/betslip/model';
import { Text } from '@/kit/ui';
import { Modal } from '@/ui/modal';
import { RazoruzuTrans } from '@/ui/text';

/**
 * The key is the tag name that the translated texts use around the words to stress. Both
 * paragraphs share the one object.
 */
const TAGS = { highlight: <Text className="font-bold text-primary" /> };

export function BetSlipFooterTaxModal() {
  const { t } = useRazoruzuTranslation();
  // Read from the store and not passed in, so the amounts follow the slip while the modal is open.
  const { hasPotentialReturnTax, potentialWinTax, maxPotentialReturn, maxPotentialReturnTax } =
    useBetSlipStore(betSlipTotalSelector);

  return (
    <Modal
      displayOnTop
      header={t('sb_betSlip:gamingTaxInfo.gamingTax')}
      content={
        <Text className="leading-5 text-card-foreground" testID="bet-slip-footer-tax-modal-content">
          <RazoruzuTrans
            i18nKey="sb_betSlip:gamingTaxInfo.baseTaxText"
            values={{ baseTax: BASE_TAX_PERCENT }}
            components={TAGS}
          />
          {hasPotentialReturnTax && (
            <RazoruzuTrans
              i18nKey="sb_betSlip:gamingTaxInfo.potentialWinTaxText"
              values={{
                currency: CURRENCY.PLN,
                potentialWinTax,
                maxPotentialReturn,
                maxPotentialReturnTax,
              }}
              components={TAGS}
            />
          )}
        </Text>
      }
      actionButtons={[{ children: t('sb_base:close'), testID: 'betSlipInfoCancel' }]}
    />
  );
}
