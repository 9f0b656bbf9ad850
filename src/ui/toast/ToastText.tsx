/*
 * Translates a toast's message, cuts it at its link marks and renders a pressable text in each
 * place. The translation comes first, so the marks are looked for in the translated text. A link
 * hides the toast through the store by its id, and reports its waiting upwards to the caller.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { showToast, type ShownToast } from '@/kit/toasts';
import { Text } from '@/kit/ui';
import { LinkPlaces, splitLinkPlaces, withPlacesFor } from '@/ui/text';
import { ToastLinkText } from './ToastLinkText';

interface Props {
  toast: ShownToast;
  /** A link of it shows a spinner. */
  onWaitingChange?: (isWaiting: boolean) => void;
  className?: string;
}

/** The message of a toast with its links. */
export function ToastText({ toast, onWaitingChange = () => {}, className }: Props) {
  const { id, message, links = {} } = toast;
  const { t } = useRazoruzuTranslation();

  return (
    <Text className={className}>
      <LinkPlaces
        pieces={withPlacesFor(Object.keys(links), splitLinkPlaces(t(message)))}
        links={links}
        renderLink={(link) => (
          <ToastLinkText
            link={link}
            onHide={() => showToast.hide(id)}
            onWaitingChange={onWaitingChange}
          />
        )}
      />
    </Text>
  );
}
