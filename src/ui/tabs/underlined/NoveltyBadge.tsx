import { useLanguage, useRazoruzuTranslation } from '@/app/i18n';
import { Box } from '@/kit/ui';
import { getUnderlinedTabsBadge } from './getUnderlinedTabsBadge';

/** The flag in a tab's top right corner. It is low enough to stay clear of the title. */
export function NoveltyBadge({ testID }: { testID: string }) {
  const { t } = useRazoruzuTranslation();
  const badge = getUnderlinedTabsBadge(useLanguage());
  if (!badge) return null;
  return (
    <Box
      role="img"
      aria-label={t('sb_base:tabs.new')}
      className="absolute top-0 right-0"
      testID={testID}
    >
      <badge.Component width={badge.width ?? 57} height={22} />
    </Box>
  );
}
