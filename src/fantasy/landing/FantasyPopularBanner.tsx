/*
 * Draws the banner of the fantasy landing page in layers: the picture, a faint dark wedge at the
 * right, and the title in fading letters at the bottom left. Later layers cover earlier ones, so
 * their order matters.
 */
import { useId } from 'react';
import { Defs, LinearGradient, Polygon, Stop, Svg, Text as SvgText } from 'react-native-svg';
import { CDN_FANTASY_URL } from '@/app/endpoints';
import { useRazoruzuTranslation } from '@/app/i18n';
import { fantasyTestProps } from '@/app/testIds';
import { Box } from '@/kit/ui';
import { Image } from '@/ui/images';
import { Colors, FontFamily } from '@/ui/theme';

export function FantasyPopularBanner() {
  const { t } = useRazoruzuTranslation();
  const title = t('sb_fantasy:fantasyBetting');

  // The box carries the title as its label and the drawings inside are hidden from screen readers,
  // so the title is read once. The wedge is the lower right half of a 188 by 128 rectangle,
  // carried on by a bar a tenth of the banner wide.
  return (
    <Box
      accessible
      role="img"
      aria-label={title}
      testID={fantasyTestProps.fantasyPopularBanner}
      className="h-32 overflow-hidden rounded-md bg-base-600"
    >
      <Image
        src={`${CDN_FANTASY_URL}/Banner.jpg`}
        resizeMode="cover"
        priority="high"
        className="absolute inset-0"
      />
      <Box className="absolute inset-0 flex-row justify-end opacity-20">
        <Svg aria-hidden width={188} height={128}>
          <Polygon points="0,128 188,0 188,128" fill={Colors.dark} />
        </Svg>
        <Box className="w-[10%] bg-black" />
      </Box>
      <Box className="absolute bottom-0 left-0">
        <TextGradient>{title}</TextGradient>
      </Box>
    </Box>
  );
}

/**
 * Ids from useId may hold characters such as colons, which are taken out before the id goes into
 * url(#…): ":r1:" gives "textGradient-r1".
 */
function TextGradient({ children }: { children: string }) {
  // An id of its own: in the browser a hidden twin's gradient would leave the letters unpainted.
  const id = `textGradient-${useId().replace(/\W/g, '')}`;
  // The gradient runs from left to right across the letters, from full white to a fifth of its
  // opacity.
  return (
    <Svg aria-hidden width={320} height={50}>
      <Defs>
        <LinearGradient id={id} x1={0} y1={0} x2={1} y2={0}>
          <Stop offset={0} stopColor={Colors.white} />
          <Stop offset={1} stopColor={Colors.white} stopOpacity={0.2} />
        </LinearGradient>
      </Defs>
      <SvgText
        x={10}
        y={35}
        fill={`url(#${id})`}
        fontFamily={FontFamily.Inter}
        fontSize={32}
        fontStyle="italic"
        fontWeight="800"
      >
        {children}
      </SvgText>
    </Svg>
  );
}
