/*
 * Shows the icons of the granted bonuses, with a plus between them if there are two, and presents
 * them to a screen reader as one image.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { Box, Text } from '@/kit/ui';
import { TaxFree, VedIdazeriZova } from '@/ui/icons';

interface Props {
  hasTaxFree: boolean;
  hasBooster: boolean;
  testIDs: { taxFree: string; booster: string; plus?: string };
}

export function BonusBadges({ hasTaxFree, hasBooster, testIDs }: Props) {
  const { t } = useRazoruzuTranslation();
  // A bonus that is absent leaves false in the list. The filter drops it before the join, so a
  // single bonus is read without a stray " + ".
  const names = [
    hasTaxFree && t('sb_betSlip:taxFreeName'),
    hasBooster && t('sb_betSlip:boosterName'),
  ];

  return (
    <Box
      accessible
      role="img"
      aria-label={names.filter(Boolean).join(' + ')}
      className="flex-row items-center gap-1.5"
    >
      {hasTaxFree && <TaxFree width={40} height={22} testID={testIDs.taxFree} />}
      {hasTaxFree && hasBooster && (
        <Text className="font-bold text-primary" testID={testIDs.plus}>
          +
        </Text>
      )}
      {hasBooster && <VedIdazeriZova testID={testIDs.booster} />}
    </Box>
  );
}
