/*
 * Draws the top of the sheet: a background picture, a bar with the close button and the player's
 * name, and below it whatever the caller passes in. It is used both before the event is known,
 * without name or children, and afterwards with the shirt and the match. The shirt is a separate
 * component, so that the caller can wrap it in its scroll animation.
 */
import type { ReactNode } from 'react';
import { CDN_JERSEYS_URL, CDN_PLAYER_PROPS_ASSETS_URL } from '@/app/endpoints';
import { useRazoruzuTranslation } from '@/app/i18n';
import { isMobile } from '@/kit/runMode';
import { cn } from '@/kit/styles';
import { Box, Text, TouchableView } from '@/kit/ui';
import { Chevron } from '@/ui/chevron';
import { Image, LegacyImage } from '@/ui/images';
import { formatPlayerName } from './rules';

/** The window onto the shirt, with its margins. */
export const SHIRT_CONTAINER_HEIGHT = 109;

interface Props {
  /**
   * While it is missing or empty, the text is not marked as a heading.
   */
  name?: string;
  onClose: () => void;
  /** Stand under the name, on the same picture. Until they come, their room is kept. */
  children?: ReactNode;
}

export function PlayerHeader({ name = '', onClose, children }: Props) {
  const { t } = useRazoruzuTranslation();
  // Without children the box takes the fixed height of the background picture; with them it
  // follows its content, and the picture keeps its own height. The empty box at the end of the bar
  // is as wide as the close button, so the name stays in the centre.
  return (
    <Box
      testID="advanced-player-props-header"
      className={cn('z-10 items-center overflow-hidden pb-4.5', !children && 'h-58')}
    >
      <Image
        testID="advanced-player-props-header-background"
        src={`${CDN_PLAYER_PROPS_ASSETS_URL}/advanced-player-props-header-bg.png`}
        resizeMode="cover"
        className="absolute inset-x-0 top-0 h-58"
      />
      <Box
        testID="advanced-player-props-header-top-bar"
        className="min-h-14 w-full flex-row items-center justify-between px-3 py-2.5"
      >
        <TouchableView
          testID="advanced-player-props-header-close-button"
          aria-label={t('sb_base:header.back')}
          hitSlop={8}
          className="size-8 items-center justify-center"
          onPress={onClose}
        >
          <Chevron direction={isMobile ? 'down' : 'left'} size={16} />
        </TouchableView>
        <Text
          testID="advanced-player-props-header-player-name"
          as={name ? 'h1' : undefined}
          // Italics lean out of their box, where Android cuts them off.
          className="shrink px-1 text-center text-2xl leading-4.5 font-black italic"
        >
          {formatPlayerName(name)}
        </Text>
        <Box className="size-8" />
      </Box>
      {children}
    </Box>
  );
}

/** The upper part of the team's shirt. */
export function PlayerShirt({ competitorId }: { competitorId: string }) {
  // The margins belong to the exported height: 12 above, 87 for the window and 10 below make 109.
  // The page hands that number to the scroll animation, so a change to any of them must change the
  // constant too. The picture is 122 high, so the window cuts off its lower 35.
  return (
    <Box testID="advanced-player-props-header-player-shirt" className="pt-3 pb-2.5">
      <Box className="h-[87px] overflow-hidden">
        <LegacyImage
          aria-hidden
          cdnUrl={CDN_JERSEYS_URL}
          src={`/${competitorId}.png`}
          alt="Player props shirt"
          width={74}
          height={122}
        />
      </Box>
    </Box>
  );
}
