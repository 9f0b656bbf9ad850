/*
 * Shows the sum that the waiting offers could bring, on a card with a gift icon over a background
 * picture. The sum comes ready from `useOffer`, asked for the queue's tab, so nothing is added up
 * here.
 */
import { CDN_PROFILE_URL } from '@/app/endpoints';
import { useRazoruzuTranslation } from '@/app/i18n';
import { AnimatedBox, useFadeIn } from '@/kit/motion';
import { Box, Text } from '@/kit/ui';
import { Amount } from '@/ui/amount';
import { GiftFilled } from '@/ui/icons';
import { LegacyImage } from '@/ui/images';
import { useOffer } from '../lists/useOffer';
import { OFFER_TABS } from '../model/vocabulary';

/** What the waiting offers are worth together. */
export function OfferPotentialWin() {
  const { t } = useRazoruzuTranslation();
  const fadeIn = useFadeIn();
  const { potentialWin } = useOffer({ activeTab: OFFER_TABS.QUEUE });
  // With nothing to win there is no card at all, rather than one that shows zero. The return has
  // to stay below the hooks, which React must call in the same order on every render.
  if (potentialWin === 0) return null;

  return (
    <AnimatedBox style={fadeIn} className="px-4 pt-4" testID="offer-potential-win">
      <LegacyImage
        src={`${CDN_PROFILE_URL}/Bonus.png`}
        resizeMode="cover"
        className="flex-row items-center justify-center gap-4 rounded-sm bg-card p-4"
      >
        {/* Without the box, browsers paint the SVG under the picture. */}
        <Box>
          <GiftFilled width={48} height={48} />
        </Box>
        <Box className="shrink">
          <Text className="text-4xl leading-8 font-semibold text-primary">
            <Amount value={potentialWin} />
          </Text>
          <Text className="leading-5 font-semibold">
            {t('vm_common:account.bonuses.potentialWin')}
          </Text>
        </Box>
      </LegacyImage>
    </AnimatedBox>
  );
}
