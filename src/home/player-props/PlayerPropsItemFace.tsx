/*
 * Paints the decorated background of a player card as absolutely placed layers, where a later
 * element covers an earlier one. The name labels are worked out once and drawn in two passes:
 * their coloured strips go under the order number, their texts over it. Merging the two loops
 * would let the number cover the texts or the strips cover the number.
 */
import { CDN_JERSEYS_URL, CDN_PLAYER_PROPS_ASSETS_URL } from '@/app/endpoints';
import { cn } from '@/kit/styles';
import { Box } from '@/kit/ui';
import { formatName } from '@/markets';
import { LegacyImage } from '@/ui/images';
import { CardText } from '../sections/CardText';
import type { Player } from './rules';

/**
 * Widths of the number pictures by order number: 1 is narrower and 10 has two digits. Any other
 * number falls back to 64, so 2 to 9 need no entry.
 */
const NUMBER_WIDTHS: Record<number, number> = { 1: 38, 10: 112 };

/**
 * The order matters, as names are matched to labels by index. Each `name` is also part of the
 * strip's file name and of the test ids.
 */
const NAME_LABELS = [
  { name: 'first-name-label', alt: 'Player props first name', width: 116, side: 'left-0' },
  { name: 'last-name-label', alt: 'Player props last name', width: 119, side: 'right-0' },
];

interface Props {
  player: Player;
  orderNumber: number;
}

/** The card's layers, from the back to the front. */
export function PlayerPropsItemFace({ player, orderNumber }: Props) {
  const labels = getNameLabels(player.name);

  return (
    <Box className="absolute inset-0">
      <LegacyImage
        src={`${CDN_PLAYER_PROPS_ASSETS_URL}/card-bg.png`}
        resizeMode="cover"
        className="absolute inset-0"
      />
      <LegacyImage
        src={`${CDN_PLAYER_PROPS_ASSETS_URL}/card-backgrounds/${player.sportId}.svg`}
        width={70}
        height={70}
        className="absolute top-13.25 -right-5"
      />
      <Box className="absolute inset-0 rounded-md border-[3.5px] border-border opacity-30" />
      <LegacyImage
        aria-hidden
        testID="player-props-shirt"
        alt="Player props shirt"
        src={`${CDN_JERSEYS_URL}/${player.jerseyIcon}.png`}
        width={100}
        height={165}
        className="absolute -bottom-3.25 self-center"
      />
      {labels.map(({ name, alt, width, side, line }) => (
        <LegacyImage
          aria-hidden
          key={name}
          testID={`${name}-bg`}
          alt={alt}
          src={`${CDN_PLAYER_PROPS_ASSETS_URL}/${name}-bg.svg`}
          width={width}
          height={26}
          className={cn('absolute', side, line)}
        />
      ))}
      <LegacyImage
        aria-hidden
        testID="player-props-order-number"
        alt="Player props order number"
        src={`/playerProps/${orderNumber}.svg`}
        width={NUMBER_WIDTHS[orderNumber] ?? 64}
        height={74}
        className="absolute bottom-10.5 left-0"
      />
      {labels.map(({ name, line, text }) => (
        <CardText
          key={name}
          testID={`${name}-text`}
          className={cn(
            'absolute inset-x-0 text-center text-md leading-6.5 font-black uppercase italic',
            line,
          )}
        >
          {text}
        </CardText>
      ))}
    </Box>
  );
}

/** A name of one word has one label: the first, on the lower line. */
function getNameLabels(playerName: string) {
  // An empty part is dropped before the labels are dealt out, so a lone last name also gets the
  // first label. With no name at all there are no labels.
  const { firstName, lastName } = formatName(playerName);
  const texts = [firstName, lastName].filter(Boolean);
  // For "Jan Nowak", split into two parts, index 0 is below 1 and goes on the upper line, while
  // index 1 goes on the lower one. For a single word the test is 0 < 0, which is false, so it
  // takes the lower line.
  return NAME_LABELS.slice(0, texts.length).map((label, index) => ({
    ...label,
    text: texts[index],
    line: index < texts.length - 1 ? 'bottom-20.5' : 'bottom-13',
  }));
}
