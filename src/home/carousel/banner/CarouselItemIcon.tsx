/*
 * Shows a banner's badge, a small glyph beside a translated word, both chosen by the icon type.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { Box, Text } from '@/kit/ui';
import { Bonus, Cashback, Flash, Freebet, type IconComponent, MoneySend, Stream } from '@/ui/icons';
import { Colors } from '@/ui/theme';
import type { CarouselIconType } from '../schemas';

/**
 * The Record type demands a glyph for every icon type, so a new type does not compile until it has
 * one here.
 */
const GLYPHS: Record<CarouselIconType, IconComponent> = {
  bonus: Bonus,
  boosted_odds: Flash,
  free_bet: Freebet,
  early_payout: MoneySend,
  cash_back: Cashback,
  stream: Stream,
};

/** The badge that says what kind of offer a banner makes. */
export function CarouselItemIcon({ type }: { type: CarouselIconType }) {
  // The type is also the translation key: boosted_odds shows Flash beside the text of
  // sb_carousel:boosted_odds.
  const { t } = useRazoruzuTranslation();
  const Glyph = GLYPHS[type];

  return (
    <Box className="flex-row items-center gap-1">
      <Box className="rounded-sm bg-primary p-0.5">
        <Glyph width={14} height={14} color={Colors.dark800} />
      </Box>
      <Text className="text-md font-semibold text-primary">{t(`sb_carousel:${type}`)}</Text>
    </Box>
  );
}
