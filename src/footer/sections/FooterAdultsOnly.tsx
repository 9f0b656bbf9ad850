/*
 * Draws the adults-only notice, either as a long text behind one icon or as a short text between
 * two small ones. The caller chooses the form by a prop; the footer config is not read here, so
 * the notice does not wait for it.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { Box } from '@/kit/ui';
import { CircleTickIcon, Over18Icon } from '@/ui/icons';
import { useTheme } from '@/ui/theme';
import { SmallPrint } from './blocks';

/**
 * Reversed wrapping puts later items above earlier ones: on a narrow screen the text stands over
 * its icon.
 */
const LINE = 'max-w-full flex-row flex-wrap-reverse items-center justify-center gap-3';

export function FooterAdultsOnly({ isShortFooter = false }: { isShortFooter?: boolean }) {
  const { t } = useRazoruzuTranslation();
  const color = useTheme().theme.colors.dark100;

  if (isShortFooter) {
    return (
      <Box className={LINE} testID="footer-adults-only-short">
        <Over18Icon width={14} height={14} color={color} />
        <SmallPrint className="shrink" testID="footer-adults-only-short-text">
          {t('vm_core:core:footer.adultsOnlyShort')}
        </SmallPrint>
        <CircleTickIcon width={14} height={14} color={color} />
      </Box>
    );
  }
  return (
    <Box className={LINE}>
      <Over18Icon color={color} />
      <SmallPrint className="shrink" testID="footer-adults-only-text">
        {t('vm_core:core:footer.adultsOnly')}
      </SmallPrint>
    </Box>
  );
}
