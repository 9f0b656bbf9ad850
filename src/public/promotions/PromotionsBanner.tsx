/*
 * Shows one promotion picture that opens its page when pressed, with a registration button for
 * whoever is not signed in. What to show and how far loading has come arrive as props; the
 * session, the screen width and the router are read here. On a phone the button stands under the
 * picture, on wider screens it lies over it.
 */
import { StyleSheet } from 'react-native';
import { isSignedInSelector, useAuthStore } from '@/app/auth';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useUnifiedRouter } from '@/app/router';
import { AUTH_ROUTES, PUBLIC_ROUTES } from '@/app/routes';
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { Box } from '@/kit/ui';
import { Button } from '@/ui/button';
import { Image } from '@/ui/images';
import { Pressable } from '@/ui/primitives';
import { SkeletonLoader, SkeletonWrapper } from '@/ui/skeleton';

/**
 * Width to height, about 2.72: a banner 358 wide is some 132 high. The skeleton and the picture
 * share it, so the page below does not jump when the picture comes.
 */
const ASPECT_RATIO = 1036 / 381;

interface PromotionsBannerProps {
  /** Absent until the operator's document has come. */
  id?: string;
  /**
   * Undefined before the document has come, null when the promotion has no picture. Either way the
   * coloured box stays and can be pressed.
   */
  thumbnailUrl?: string | null;
  isLoading: boolean;
  /**
   * Also brings the registration button back into the normal flow, since there is no picture for
   * it to lie on.
   */
  isLoadingError: boolean;
}

/** The promotion above the others; visitors also get the way to an account of their own. */
export function PromotionsBanner({
  id,
  thumbnailUrl,
  isLoading,
  isLoadingError,
}: PromotionsBannerProps) {
  const { t } = useRazoruzuTranslation();
  const router = useUnifiedRouter();
  const isSignedIn = useAuthStore(isSignedInSelector);
  const isPhone = useResponsiveView(BreakpointsQuery.isMobile);

  return (
    <Box className="gap-4 px-4 md:px-0">
      <SkeletonWrapper
        isLoading={isLoading}
        isEmptyData={isLoadingError}
        layoutSkeleton={<SkeletonLoader aspectRatio={ASPECT_RATIO} />}
      >
        <Pressable
          aria-label={t('vm_core:core.navigation.welcomePromotion')}
          className="overflow-hidden rounded-md bg-base-500"
          onPress={() => router(PUBLIC_ROUTES.PROMOTIONS.navigate(id))}
          role="link"
          style={{ aspectRatio: ASPECT_RATIO }}
          testID="promotions-banner"
        >
          {!!thumbnailUrl && <Image className="size-full" resizeMode="cover" src={thumbnailUrl} />}
        </Pressable>
      </SkeletonWrapper>
      {!isSignedIn && (
        <Button
          buttonStyle={!isPhone && !isLoadingError && styles.overBanner}
          onPress={() => router(AUTH_ROUTES.REGISTRATION.navigate())}
          size="big"
          testID="btn-register"
          title={t('vm_core:core.registerLabel')}
          variant="confirm"
        />
      )}
    </Box>
  );
}

/**
 * The percentages are taken from the surrounding Box, to whose height an absolute button adds
 * nothing. With a banner 700 wide and 257 high, the button starts 28 from the left and about 15
 * from the bottom.
 */
const styles = StyleSheet.create({
  overBanner: {
    position: 'absolute',
    bottom: '6%',
    left: '4%',
    height: 'auto',
    minHeight: 40,
    paddingHorizontal: 120,
  },
});
