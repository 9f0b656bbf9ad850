/*
 * Draws the top of the identity panel in one of two forms, chosen by `isActive`. The finished form
 * has a plain heading with a faint tick behind it; the unfinished one turns the title into a
 * button that flips the expanded state. That state lives in the kyc store and not here, so the
 * list below can follow it without props.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { Box, getHitSlop, HeadingButton, Text } from '@/kit/ui';
import { Chevron } from '@/ui/chevron';
import { CircleTick } from '@/ui/icons';
import { useTheme } from '@/ui/theme';
import { KycStatus } from './KycStatus';
import { kycIsExpandedSelector, useKycStore } from './kycStore';

/**
 * Shared by both forms of the title, so it looks the same whether or not it can be pressed.
 */
const TITLE = 'shrink text-xl font-semibold';
const TITLE_HIT_SLOP = getHitSlop({ height: 23 });

/** The title opens and closes the list of steps, until there are none left. */
export function KycHeader({ isActive }: { isActive: boolean }) {
  const { t } = useRazoruzuTranslation();
  const { theme } = useTheme();
  // Needed only by the button, but read in both forms, since hooks must run in the same order on
  // every render.
  const isExpanded = useKycStore(kycIsExpandedSelector);
  const toggleExpanded = useKycStore((state) => state.toggleExpanded);
  // Picks the status badge and also ends the subtitle's key, as in
  // `vm_common:kpx.profile.kyc.subtitle.done`, so a translation has to exist under both values.
  const type = isActive ? 'done' : 'progress';
  const title = t('vm_common:kpx.profile.kyc.title');

  return (
    <Box className="min-h-20 justify-center gap-1 overflow-hidden bg-base-700 px-4 py-3">
      {isActive && (
        <Box className="absolute right-0 -bottom-6 opacity-10">
          <CircleTick width={79} height={96} color={theme.colors.status.confirmation2} />
        </Box>
      )}
      <Box className="flex-row items-center justify-between gap-2">
        {isActive ? (
          <Text role="heading" aria-level={2} className={TITLE}>
            {title}
          </Text>
        ) : (
          <HeadingButton
            level={2}
            aria-expanded={isExpanded}
            hitSlop={TITLE_HIT_SLOP}
            onPress={toggleExpanded}
            frameStyle={{ flexShrink: 1 }}
            className="flex-row items-center gap-1"
          >
            <Text className={TITLE}>{title}</Text>
            <Chevron direction={isExpanded ? 'up' : 'down'} />
          </HeadingButton>
        )}
        <KycStatus type={type} />
      </Box>
      <Text className="text-md leading-5 text-card-foreground">
        {t(`vm_common:kpx.profile.kyc.subtitle.${type}`)}
      </Text>
    </Box>
  );
}
