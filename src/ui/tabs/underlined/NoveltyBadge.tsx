import { useRazoruzuTranslation } from '@/app/i18n';
import { Box, Text } from '@/kit/ui';

/** The flag in a tab's top right corner. It is low enough to stay clear of the title. */
export function NoveltyBadge({ testID }: { testID: string }) {
  const { t } = useRazoruzuTranslation();

  return (
    <Box className="absolute top-0 right-1 rounded-b-sm bg-primary px-1" testID={testID}>
      <Text
        allowFontScaling={false}
        className="text-xs leading-3 font-bold text-primary-foreground uppercase"
      >
        {t('sb_base:tabs.new')}
      </Text>
    </Box>
  );
}
