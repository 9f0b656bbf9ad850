import { useRazoruzuTranslation } from '@/app/i18n';
import { useToday } from '@/kit/clock';
import { Box } from '@/kit/ui';
import { SmallPrint } from './blocks';

export function FooterRights() {
  const { t } = useRazoruzuTranslation();
  // The year is counted in the device's own time zone.
  const year = String(new Date(useToday()).getFullYear());
  return (
    <Box className="gap-12" testID="footer-rights-container">
      <SmallPrint testID="footer-rights-legals">{t('vm_core:core.footer.legals')}</SmallPrint>
      <SmallPrint testID="footer-rights-copyright">
        {t('vm_core:core.footer.allRightsReserved', { year })}
      </SmallPrint>
    </Box>
  );
}
