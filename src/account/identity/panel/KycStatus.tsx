/*
 * Draws a small bordered label for a finished or unfinished check, its text, border and faint fill
 * all made from one theme colour.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { Text } from '@/kit/ui';
import { useTheme } from '@/ui/theme';

/** About 15 %, as the end of a colour. */
const SOFT = '26';

export function KycStatus({ type }: { type: 'progress' | 'done' }) {
  const { t } = useRazoruzuTranslation();
  const { status } = useTheme().theme.colors;
  // The fill appends two hex digits to it as alpha, so it must have the form #RRGGBB.
  const color = type === 'done' ? status.confirmation2 : status.warning2;
  return (
    <Text
      className="shrink-0 self-start rounded-sm border px-2 py-1 text-md leading-3"
      style={{ color, borderColor: color, backgroundColor: color + SOFT }}
    >
      {t(`vm_common:kpx.profile.kyc.status.${type}`)}
    </Text>
  );
}
