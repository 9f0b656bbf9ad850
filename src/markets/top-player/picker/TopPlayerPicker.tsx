/*
 * Shows the active player as a pressable row with a jersey and his name on two lines, and opens
 * the picker modal on a press. The player is looked up by id in the offer of the context. The
 * joined name serves the accessibility label, while the split name is what the customer sees.
 */
import { CDN_JERSEYS_URL } from '@/app/endpoints';
import { useLanguage, useRazoruzuTranslation } from '@/app/i18n';
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { cn } from '@/kit/styles';
import { Box, Text, TouchableView } from '@/kit/ui';
import { type FixturePlayer, getLocalizedName } from '@/offer/records';
import { Chevron } from '@/ui/chevron';
import { LegacyImage } from '@/ui/images';
import { formatName, getFormattedPlayerName } from '../offer/playerNames';
import { TopPlayerBackground } from '../TopPlayerBackground';
import { useTopPlayer } from '../TopPlayerProvider';
import { useOpenTopPlayerPickerModal } from './useOpenTopPlayerPickerModal';

const DEFAULT_JERSEY = '/default.png';

/** The row with the shown player; a press lets the customer choose another. */
export function TopPlayerPicker({ playerId }: { playerId: string }) {
  const { t } = useRazoruzuTranslation();
  // Undefined for a player whom the fixture does not know. The row then keeps its chevron and can
  // still be pressed.
  const player = useTopPlayer().offer.players.get(playerId);
  const name = getFormattedPlayerName(player, useLanguage());
  const openPicker = useOpenTopPlayerPickerModal();
  // Sets both the picture and the width. Passing it on replaces the background's own rule, so a
  // window between phone and desktop gets the mobile picture here.
  const isDesktop = useResponsiveView(BreakpointsQuery.isDesktop);

  return (
    <TopPlayerBackground name="info" isWide={isDesktop} className="p-3">
      <TouchableView
        testID="top-player-picker"
        aria-label={t('sb_sports:advancedPlayer.topPlayer.changePlayer', { name })}
        className={cn(
          'h-12 flex-row items-center justify-end gap-2 rounded-sm border border-divider-2 bg-black px-3',
          isDesktop && 'max-w-[360px]',
        )}
        onPress={openPicker}
      >
        {player && <TopPlayerInfo player={player} />}
        <Chevron direction="down" />
      </TouchableView>
    </TopPlayerBackground>
  );
}

function TopPlayerInfo({ player }: { player: FixturePlayer }) {
  // "Nowak, Jan" gives "Jan" on the upper line and "Nowak" on the lower one.
  const { firstName, lastName } = formatName(getLocalizedName(player.name, useLanguage()));
  // The jersey picture is 45 high in a lower box that hides the overflow, so its bottom is cut
  // off. The default jersey serves both a player without a competitor and a picture that fails to
  // load.
  return (
    <Box className="h-9 flex-1 flex-row items-center gap-3">
      <Box className="h-8 w-7 overflow-hidden">
        <LegacyImage
          cdnUrl={CDN_JERSEYS_URL}
          src={player.competitorId ? `/${player.competitorId}.png` : DEFAULT_JERSEY}
          fallback={DEFAULT_JERSEY}
          width={28}
          height={45}
        />
      </Box>
      <Box className="flex-1">
        <NameLine text={firstName} />
        <NameLine text={lastName} />
      </Box>
    </Box>
  );
}

function NameLine({ text }: { text: string }) {
  // A single name such as "Tiago" has no first name; without this check an empty line would stand
  // above it.
  if (!text) return null;
  return (
    <Text numberOfLines={1} className="text-lg leading-4.5 font-black uppercase italic">
      {text}
    </Text>
  );
}
