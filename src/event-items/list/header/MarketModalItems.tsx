/*
 * Fills the market picker with one option for each base market of the sport and marks the active
 * one. A choice goes to the active market store, from which the bar above the list takes its
 * market, and the picker then closes itself.
 */
import { useLanguage, useRazoruzuTranslation } from '@/app/i18n';
import { removeModal } from '@/kit/modals';
import { Box, Text } from '@/kit/ui';
import { currentActiveMarketTypeSelector, useActiveMarketStore } from '@/offer/active-market';
import { useBaseMarkets } from '@/offer/configuration';
import { useMarketTypes } from '@/offer/market-types';
import { Button } from '@/ui/button';
import { ModalOption } from '@/ui/modal';
import type { MarketTypeID } from '@/vocabulary';
import { getActiveMarketName } from './marketNames';

/**
 * Opening and closing must use this same key, as `close` finds the modal by it alone.
 */
export const MARKET_MODAL_KEY = 'market-modal';

const close = () => removeModal(MARKET_MODAL_KEY);

/** The markets that the rows of a sport can show. */
export function MarketModalItems({ sportId }: { sportId: string }) {
  const { t } = useRazoruzuTranslation();
  const language = useLanguage();
  const { getMarketTypeById } = useMarketTypes();
  const types = useBaseMarkets().getBaseMarketsWithFullData(sportId, getMarketTypeById);
  const activeId = useActiveMarketStore(currentActiveMarketTypeSelector(sportId));

  function choose(id: MarketTypeID) {
    // `getState()` reaches the setter at the time of the press, without subscribing the component
    // to more of the store.
    useActiveMarketStore.getState().setActiveMarketId(sportId, id);
    close();
  }

  // An empty list would leave nothing to press, so this message brings its own close button.
  if (types.length === 0) {
    return (
      <Box className="gap-4 p-4">
        <Text className="text-center">{t('sb_sports:unavailableMarkets')}</Text>
        <Button
          testID="closeMarketSelectionModal"
          variant="outlineWhite"
          size="big"
          title={t('sb_base:close')}
          onPress={close}
        />
      </Box>
    );
  }

  return types.map((type, index) => (
    <ModalOption
      key={type._id}
      title={getActiveMarketName(type, language)}
      isChosen={type._id === activeId}
      isFirst={index === 0}
      onPress={() => choose(type._id)}
    />
  ));
}
