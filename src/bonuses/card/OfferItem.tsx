/*
 * Draws the card of one offer: its name, the conditions, the amount and the buttons. The offer is
 * handed on whole to the parts, and the tab picks the action: a queued offer can be activated, an
 * active one cancelled, and one in the history neither. As the card is memoised, it is drawn anew
 * only when the offer or the tab is another value.
 */
import { memo } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { captureException } from '@/kit/reporting';
import { Box, Button, Text } from '@/kit/ui';
import { openAddress } from '@/platform/links';
import type { OfferItem as Offer } from '../model/offerItem';
import { getOfferTexts } from '../model/offerTexts';
import { OFFER_TABS, type OfferTab } from '../model/vocabulary';
import { ActivateOfferButton, CancelOfferButton } from './actionButtons';
import { OfferItemAmount } from './OfferItemAmount';
import { OfferItemBody } from './OfferItemBody';

/** The card of one offer. The tab that it stands in decides what it shows and offers to do. */
export const OfferItem = memo(function OfferItem({ offer, tab }: { offer: Offer; tab: OfferTab }) {
  // The !! turns an empty name into false, so that no bare string is rendered outside a Text.
  return (
    <Box
      className="flex-1 overflow-hidden rounded-md border border-border bg-card"
      testID={`offer-${offer.offerId}`}
    >
      {!!offer.offerName && (
        <Text as="h2" className="bg-black px-4 py-[18px] text-center text-xl leading-6 font-bold">
          {offer.offerName}
        </Text>
      )}
      <Box className="gap-6 px-4 py-6">
        <OfferItemBody offer={offer} tab={tab} />
        <Box className="gap-4">
          <OfferItemAmount offer={offer} />
          <TermsButton offer={offer} />
          {tab === OFFER_TABS.QUEUE && <ActivateOfferButton offer={offer} />}
          {tab === OFFER_TABS.ACTIVE && <CancelOfferButton offer={offer} />}
        </Box>
      </Box>
    </Box>
  );
});

/**
 * Without an address of the rules there is no button. A failed opening is reported and the card
 * stays as it is.
 */
function TermsButton({ offer: { isBonus, offerPlayerInfo } }: { offer: Offer }) {
  const { t } = useRazoruzuTranslation();
  const address = offerPlayerInfo?.rulesPageUrl;
  if (!address) return null;
  return (
    <Button
      role="link"
      size="big"
      variant="outline"
      onPress={() =>
        openAddress(address).catch((error: unknown) =>
          captureException(error, { tags: { type: '[offerTerms]' } }),
        )
      }
    >
      {t(getOfferTexts(isBonus).terms)}
    </Button>
  );
}
