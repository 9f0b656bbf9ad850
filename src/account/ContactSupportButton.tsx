/*
 * Draws a text button that opens the live chat, or nothing where `useLiveChatTrigger` does not
 * offer one. `titleKey` is translated here, so callers pass a key and not a finished text.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { useLiveChatTrigger } from '@/support';
import { Button } from '@/ui/button';

/** At the end of a card with what only the support can change. */
export function ContactSupportButton({ titleKey }: { titleKey: string }) {
  const { t } = useRazoruzuTranslation();
  const { isLoading, isOffered, openLiveChat } = useLiveChatTrigger();
  if (!isOffered) return null;
  return (
    <Button
      size="big"
      variant="text"
      title={t(titleKey)}
      loading={isLoading}
      onPress={() => void openLiveChat()}
      buttonStyle={{ alignSelf: 'flex-end', paddingHorizontal: 0, marginVertical: -8 }}
      testID="personalDataContactSupportButtonLabel"
    />
  );
}
