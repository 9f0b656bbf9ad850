/*
 * Shows the bet builder's title beside an info icon, and a press on either opens a modal that
 * explains the builder. The texts are translated in the component and handed to `openModal` as
 * finished content, so the modal's body needs no translation hook of its own.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { openModal } from '@/kit/modals';
import { Box, Text, TouchableView } from '@/kit/ui';
import { InfoCircle } from '@/ui/icons';
import { Colors } from '@/ui/theme';
import { Paragraphs } from '../group/Paragraphs';

export function BetBuilderDescriptionTrigger() {
  const { t } = useRazoruzuTranslation();

  // The header, the two paragraphs and the button's label carry the language of the render in
  // which this handler was made.
  const explain = () =>
    openModal('BetBuilderDescription', {
      header: t('sb_sports:betBuilder.header'),
      content: (
        <Paragraphs texts={[t('sb_sports:betBuilder.body1'), t('sb_sports:betBuilder.body2')]} />
      ),
      actionButtons: [
        { children: t('sb_base:close'), variant: 'outline', testID: 'closeBetBuilderModal' },
      ],
    });

  return (
    <TouchableView
      testID="betBuilderTrigger"
      className="mb-1.5 min-h-10 flex-row items-center gap-1.5 self-center px-4"
      onPress={explain}
    >
      <InfoCircle width={16} height={16} color={Colors.brandYellow} />
      <Box className="shrink border-b border-primary">
        <Text className="font-semibold text-primary">{t('sb_sports:betBuilder.title')}</Text>
      </Box>
    </TouchableView>
  );
}
