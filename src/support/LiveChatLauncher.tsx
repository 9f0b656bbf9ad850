/*
 * Draws a round icon button that leaves both the opening and the loading state to its parent. A
 * press calls `onActivate`; `isLoading` disables the button and lays a spinner over the icon,
 * which stays visible.
 */
import { ActivityIndicator } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { TouchableView } from '@/kit/ui';
import { LiveChat } from '@/ui/icons';

interface Props {
  isLoading?: boolean;
  onActivate: () => void;
}

/** The web layout's way into the support chat, from tablets up: a round button over the page. @public */
export function LiveChatLauncher({ isLoading = false, onActivate }: Props) {
  const { t } = useRazoruzuTranslation();
  // The hook is called within the condition, so it runs on each render. A hook added below this
  // line would be skipped on mobile widths, and React would fail when the width changes.
  if (useResponsiveView(BreakpointsQuery.isMobile)) return null;

  return (
    <TouchableView
      aria-busy={isLoading}
      aria-label={t('vm_core:core.customerSupport')}
      className="size-14 items-center justify-center rounded-full bg-muted"
      disabled={isLoading}
      onPress={onActivate}
      role="button"
      testID="live-chat-launcher"
    >
      <LiveChat height={28} width={28} />
      {isLoading && (
        <ActivityIndicator
          className="absolute"
          color="white"
          size={52}
          testID="live-chat-launcher-spinner"
        />
      )}
    </TouchableView>
  );
}
