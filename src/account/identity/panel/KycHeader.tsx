import { useRazoruzuTranslation } from '@/app/i18n';
import { Box, getHitSlop, Text, TouchableView } from '@/kit/ui';
import { Chevron } from '@/ui/chevron';
import { CircleTick } from '@/ui/icons';
import { useTheme } from '@/ui/theme';
import { KycStatus } from './KycStatus';
import { kycIsExpandedSelector, useKycStore } from './kycStore';

const TITLE_HIT_SLOP = getHitSlop({ height: 23 });

/** The title opens and closes the list of steps, until there are none left. */
export function KycHeader({ isActive }: { isActive: boolean }) {
  const { t } = useRazoruzuTranslation();
  const { theme } = useTheme();
  const isExpanded = useKycStore(kycIsExpandedSelector);
  const toggleExpanded = useKycStore((state) => state.toggleExpanded);
  const type = isActive ? 'done' : 'progress';
  const title = (
    <Text className="shrink text-xl font-semibold">{t('vm_common:kpx.profile.kyc.title')}</Text>
  );

  return (
    <Box className="min-h-20 justify-center gap-1 overflow-hidden bg-base-700 px-4">
      {isActive && (
        <Box className="absolute right-0 -bottom-6 opacity-10">
          <CircleTick width={79} height={96} color={theme.colors.status.confirmation2} />
        </Box>
      )}
      <Box className="flex-row items-center justify-between gap-2">
        <Box role="heading" aria-level={2} className="shrink">
          {isActive ? (
            title
          ) : (
            <TouchableView
              role="button"
              aria-expanded={isExpanded}
              hitSlop={TITLE_HIT_SLOP}
              onPress={toggleExpanded}
              className="flex-row items-center gap-1"
            >
              {title}
              <Chevron direction={isExpanded ? 'up' : 'down'} />
            </TouchableView>
          )}
        </Box>
        <KycStatus type={type} />
      </Box>
      <Text className="text-md leading-5 text-card-foreground">
        {t(`vm_common:kpx.profile.kyc.subtitle.${type}`)}
      </Text>
    </Box>
  );
}
