/*
 * Explains a market type in a modal, behind an info button that shows only when the feature is on
 * and the type has a tooltip. The explanation body, the closing button and the feature check are
 * exported because the tooltip of grouped markets builds its own modal from them.
 */
import { FEATURES, isFeatureActiveSelector, useFeaturesStore } from '@/app/flags';
import { type Translate, useRazoruzuTranslation } from '@/app/i18n';
import { type ModalButton, openModal } from '@/kit/modals';
import type { MarketType } from '@/offer/market-types';
import { TooltipContent, TooltipDescription, TooltipExampleText } from '@/ui/tooltip';
import { MarketTooltipTrigger } from './MarketTooltipTrigger';

export type Tooltip = NonNullable<MarketType['tooltip']>;

export const useAreTooltipsOn = () =>
  useFeaturesStore(isFeatureActiveSelector(FEATURES.MARKET_TOOLTIP_ENABLED));

/** The info button of a type that has an explanation. */
export function MarketTooltip({ marketName, tooltip }: { marketName: string; tooltip?: Tooltip }) {
  const { t } = useRazoruzuTranslation();
  // The hook stands first in the condition so that it runs on every render; behind the tooltip
  // check it would be skipped for types without one.
  if (!useAreTooltipsOn() || !tooltip) return null;

  // An empty market name falls back to the tooltip's own name as the header.
  const explain = () =>
    openModal('MarketTooltipModal', {
      header: marketName || tooltip.name,
      content: <MarketExplanation tooltip={tooltip} testID="marketTooltip" />,
      actionButtons: [closeButtonOf(t, 'marketTooltip')],
    });

  return <MarketTooltipTrigger marketName={marketName} onPress={explain} />;
}

/** `testID` begins the test ids of its parts. */
export function MarketExplanation({ tooltip, testID }: { tooltip: Tooltip; testID: string }) {
  // The double negation turns an empty example into false, so that no bare empty string is left
  // among the children.
  return (
    <TooltipContent testID={`${testID}ModalContent`}>
      <TooltipDescription testID={`${testID}ModalDescription`} html={tooltip.description} />
      {!!tooltip.example && (
        <TooltipExampleText testID={`${testID}ExampleText`}>{tooltip.example}</TooltipExampleText>
      )}
    </TooltipContent>
  );
}

export const closeButtonOf = (t: Translate, testID: string): ModalButton => ({
  children: t('sb_sports:marketTooltip.closeButton'),
  variant: 'outline',
  size: 'big',
  testID: `${testID}ModalButton`,
});
