/*
 * Shows which of two kinds an offer is, as an icon beside a translated name. One flag picks both,
 * so they cannot disagree.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { cn } from '@/kit/styles';
import { Box, Text } from '@/kit/ui';
import { Bonus, Freebet } from '@/ui/icons';
import { getOfferTexts } from '../model/offerTexts';

interface Props {
  isBonus: boolean;
  iconSize: number;
  /**
   * Reaches the text only, after its own classes, and not the icon or the row.
   */
  className?: string;
}

/** A bonus or a free bet, each with its own icon. */
export function OfferKind({ isBonus, iconSize, className }: Props) {
  const { t } = useRazoruzuTranslation();
  return (
    <Box className="flex-row items-center justify-center gap-1">
      {isBonus ? (
        <Bonus width={iconSize} color="#ffba00" />
      ) : (
        <Freebet width={iconSize} color="#30cb49" />
      )}
      <Text className={cn('font-extrabold text-white uppercase', className)}>
        {t(getOfferTexts(isBonus).name)}
      </Text>
    </Box>
  );
}
