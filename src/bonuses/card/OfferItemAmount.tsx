/*
 * Shows what an offer is worth in PLN, with a line of extra information below it if the offer
 * brings one.
 */
import { CURRENCY, getCurrencyFormat } from '@/app/format';
import { Box, Text } from '@/kit/ui';
import type { OfferItem } from '../model/offerItem';

export function OfferItemAmount({ offer }: { offer: OfferItem }) {
  // Both steps are optional, and an empty text leaves out the line too.
  const info = offer.eventAdditionalData?.info;
  return (
    <Box className="items-center rounded-sm bg-black px-4 py-3">
      <Text className="text-4xl leading-8 font-semibold">
        {getCurrencyFormat(offer.offerValue)}{' '}
        <Text className="text-4xl text-base-100">{CURRENCY.PLN}</Text>
      </Text>
      {!!info && <Text className="text-center text-md leading-4 text-base-100">{info}</Text>}
    </Box>
  );
}
