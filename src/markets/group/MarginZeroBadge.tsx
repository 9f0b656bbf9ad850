/*
 * Shows a small pressable label that explains itself in a modal of two translated paragraphs and
 * one button. It takes no props: MarketWrapper decides whether it appears, at the end of a
 * margin-zero card's header.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { openModal } from '@/kit/modals';
import { Box, Text, TouchableView } from '@/kit/ui';
import { InfoSquare, MarginZero } from '@/ui/icons';
import { Paragraphs } from './Paragraphs';

export function MarginZeroBadge() {
  const { t } = useRazoruzuTranslation();

  // The texts are translated on press, not on render. Paragraphs uses each text as its React key,
  // so the two lines must differ.
  const explain = () =>
    openModal('marginZeroInfoModal', {
      header: t('sb_sports:marginZeroInfoModal.title'),
      content: (
        <Paragraphs
          texts={[
            t('sb_sports:marginZeroInfoModal.descriptionLine1'),
            t('sb_sports:marginZeroInfoModal.descriptionLine2'),
          ]}
        />
      ),
      actionButtons: [
        {
          children: t('sb_sports:marginZeroInfoModal.buttonText'),
          variant: 'outline',
          size: 'big',
          testID: 'marginZeroInfoModalButton',
        },
      ],
    });

  // Adds 6 to the touch area above and below, 12 in height altogether, but nothing sideways, where
  // the header has its other controls.
  return (
    <TouchableView
      testID="marginZeroBadge"
      className="mr-1 h-7 flex-row items-center gap-1 rounded-sm bg-black px-1"
      hitSlop={{ top: 6, bottom: 6 }}
      onPress={explain}
    >
      <InfoSquare testID="marginZeroBadgeInfoIcon" width={20} height={20} />
      <Text className="text-sm leading-3.5 font-bold">{t('sb_sports:marginZeroBadge')}</Text>
      <Box className="size-4 rounded-sm bg-base-800">
        <MarginZero testID="marginZeroBadgeZeroIcon" width={16} height={16} />
      </Box>
    </TouchableView>
  );
}
