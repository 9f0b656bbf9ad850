/*
 * Draws the player markets block: a titled header above the active player's content. Both stand
 * inside one TopPlayerProvider, so the tooltip button in the header explains the same player and
 * tab that the picker and the markets below it show. The header is there from the first render,
 * while the content waits for the provider to settle on a player.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { Box, Text } from '@/kit/ui';
import { TopPlayerMarketsSection } from './markets/TopPlayerMarketsSection';
import { TopPlayerPicker } from './picker/TopPlayerPicker';
import { TopPlayerBackground } from './TopPlayerBackground';
import { TopPlayerProvider, useTopPlayer } from './TopPlayerProvider';
import { TopPlayerTooltip } from './TopPlayerTooltip';

/** One block for all player markets of the event, whichever type's row it stands in. Never closed. */
export function AdvancedPlayerRenderingStrategy() {
  return (
    <Box
      testID="advanced-player-rendering-strategy"
      className="mx-2 mb-6 overflow-hidden rounded-md bg-card"
    >
      <TopPlayerProvider>
        <TopPlayerHeader />
        <TopPlayerContent />
      </TopPlayerProvider>
    </Box>
  );
}

function TopPlayerHeader() {
  const { t } = useRazoruzuTranslation();
  return (
    <TopPlayerBackground name="header" className="h-10 flex-row items-center px-3">
      <TopPlayerTooltip />
      <Text
        role="heading"
        aria-level={2}
        numberOfLines={1}
        className="flex-1 text-lg font-semibold"
      >
        {t('sb_sports:advancedPlayer.topPlayer.title')}
      </Text>
    </TopPlayerBackground>
  );
}

function TopPlayerContent() {
  const { activePlayerId } = useTopPlayer();
  // Null until an offer with players has come. A player once chosen stays set when his markets go,
  // and the markets list then shows its placeholder.
  if (!activePlayerId) return null;
  return (
    <>
      <TopPlayerPicker playerId={activePlayerId} />
      <TopPlayerMarketsSection />
    </>
  );
}
