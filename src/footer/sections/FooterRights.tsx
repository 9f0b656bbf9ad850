import { useRazoruzuTranslation } from '@/app/i18n';
import { Box } from '@/kit/ui';
import { SmallPrint } from './blocks';

const YEAR = String(new Date().getFullYear());

export function FooterRights() {
  const { t } = useRazoruzuTranslation();
  return (
    <Box className="gap-12" testID="footer-rights-container">
      <SmallPrint testID="footer-rights-legals">{t('vm_core:core.footer.legals')}</SmallPrint>
      <SmallPrint testID="footer-rights-copyright">
        {t('vm_core:core.footer.allRightsReserved', { year: YEAR })}
      </SmallPrint>
    </Box>
  );
}
