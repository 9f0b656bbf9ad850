/*
 * Draws the strip with the two crests at its ends and, between them, either the live badge or the
 * kick-off. It works from the player object alone and reads no store, so it changes only when its
 * parent passes something new or a format or language hook does.
 */
import { CDN_LOGOS_URL } from '@/app/endpoints';
import { DATE_FORMATS, useDateFormats } from '@/app/format';
import { useRazoruzuTranslation } from '@/app/i18n';
import { LiveBadge } from '@/event-items';
import { Box } from '@/kit/ui';
import { LegacyImage } from '@/ui/images';
import { CardText } from '../sections/CardText';
import type { Player } from './rules';

/** The player's match: the two crests, and between them when it is played. */
export function PlayerPropsItemHeader({ player }: { player: Player }) {
  // The two middle parts are components of their own so that each can call its hook only when it
  // is shown; a hook called inside this condition would break React's rule of a fixed hook order.
  return (
    <Box className="h-9 flex-row items-center justify-between bg-black/40 px-2">
      <Crest icon={player.competitor1Icon} alt="Player props home logo" testID="home-logo" />
      {player.isLive ? <Live /> : <KickOff startTime={player.startTime} />}
      <Crest icon={player.competitor2Icon} alt="Player props visitor logo" testID="visitor-logo" />
    </Box>
  );
}

/**
 * `alt` and `testID` are gathered in `names` and handed on to the image unchanged.
 */
function Crest({ icon, ...names }: { icon: string; alt: string; testID: string }) {
  // Without this check an empty icon would ask the server for a file called "/.svg".
  if (!icon) return null;
  return (
    <LegacyImage
      aria-hidden
      {...names}
      cdnUrl={CDN_LOGOS_URL}
      src={`/${icon}.svg`}
      width={21}
      height={21}
    />
  );
}

/**
 * Day and time are formatted apart from the same moment, because they stand on two lines in
 * different sizes.
 */
function KickOff({ startTime }: { startTime: Date }) {
  const { getFormattedDate, getFormattedDateWithoutTime } = useDateFormats();
  return (
    <Box testID="player-props-date-time" className="items-center">
      <CardText
        testID="player-props-date"
        className="text-[calc(9px*var(--letter-scale))] leading-3"
      >
        {getFormattedDateWithoutTime(startTime, DATE_FORMATS.FORMAT_DAY_MONTH)}
      </CardText>
      <CardText
        testID="player-props-time"
        className="text-[calc(11px*var(--letter-scale))] leading-3.5 font-semibold"
      >
        {getFormattedDate(startTime, DATE_FORMATS.FORMAT_HH_MM, true)}
      </CardText>
    </Box>
  );
}

function Live() {
  const { t } = useRazoruzuTranslation();
  return (
    <LiveBadge
      text={t('sb_live:status.live')}
      testID="player-props-live-badge"
      textTestID="player-props-live-badge-text"
    />
  );
}
