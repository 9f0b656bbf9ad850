/*
 * Draws a labelled button that asks for the support chat through `useLiveChatTrigger` and follows
 * what that hook returns. While a request is pending, which only the web build reports, a spinner
 * of the icon's size takes its place and the button is disabled, so a second press cannot start
 * another request.
 */
import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { Text, TouchableView } from '@/kit/ui';
import { LiveChat } from '@/ui/icons';
import { useLiveChatTrigger } from './useLiveChatTrigger';

/** "Customer support": opens the support chat. */
export function LiveChatButton({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t } = useRazoruzuTranslation();
  const { isLoading, isOffered, openLiveChat } = useLiveChatTrigger();
  // This return stands below both hooks, because React needs the same hooks in the same order on
  // each render.
  if (!isOffered) return null;
  return (
    <TouchableView
      className="flex-row items-center gap-2 rounded-sm bg-muted px-4 py-1"
      disabled={isLoading}
      onPress={() => void openLiveChat()}
      role="button"
      style={style}
    >
      <Text className="text-md leading-5.5 font-semibold">{t('vm_core:core.customerSupport')}</Text>
      {isLoading ? (
        <ActivityIndicator color="white" size={15} testID="live-chat-loading" />
      ) : (
        <LiveChat height={15} width={15} />
      )}
    </TouchableView>
  );
}
