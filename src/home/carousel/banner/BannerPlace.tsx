import type { Ref } from 'react';
import type { AccessibilityActionEvent, View } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import type { NavigationTarget } from '@/app/routes';
import { BasePressable, Box } from '@/kit/ui';
import { eventItemSelector, useAppSelector } from '@/offer/store';
import { KEYBOARD_STOP } from '@/platform/arrowKeys';
import type { Banner } from '../schemas';
import { bannerTarget } from './links';
import { linesOf } from './textLines';

const TURNS = { next: 1, previous: -1 } as const;

interface Props {
  ref: Ref<View>;
  banner: Banner;
  open: (target: NavigationTarget) => void;
  /** Brings another banner to the front. */
  onTurn: (pages: 1 | -1) => void;
}

/**
 * Where a screen reader, and the browser's keyboard, stand in a banner: on its link, or else on its
 * words. It lies under the content, not around it, since a link may hold no buttons.
 */
export function BannerPlace({ ref, banner, open, onTurn }: Props) {
  const { t } = useRazoruzuTranslation();
  // A match that began after the launch is known to the offer, and not to the banners' document.
  const isLive = useAppSelector(
    (offer) => eventItemSelector(offer, banner.data?.eventId ?? '')?.event.fixture?.isLive,
  );
  const target = bannerTarget(banner, isLive ?? false);
  const words = linesOf(banner).map(({ text }) => text);
  const name = words.join(', ') || banner.data?.eventName;

  const place = {
    ref,
    // Around it the banner's frame would cut off the browser's mark of the focus.
    className: 'absolute inset-0 web:-outline-offset-4',
    accessibilityActions: Object.keys(TURNS).map((turn) => ({
      name: turn,
      label: t(`sb_carousel:${turn}`),
    })),
    onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
      onTurn(TURNS[nativeEvent.actionName as keyof typeof TURNS]),
  };

  return target ? (
    <BasePressable
      {...place}
      testID="carouselBannerLink"
      role="link"
      aria-label={name || t('sb_carousel:open')}
      onPress={() => open(target)}
    />
  ) : (
    <Box
      {...place}
      {...KEYBOARD_STOP}
      accessible
      role="group"
      aria-label={name || t('sb_carousel:banner')}
    />
  );
}
