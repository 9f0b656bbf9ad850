/*
 * Shows the link of a toast and works through a press in order: the plain callback, then the
 * action, then the closing of the toast. While an action with `showLoading` runs, a spinner takes
 * the link's place, so it cannot be pressed again, and the toast hears of it through
 * `onWaitingChange`.
 */
import { useState } from 'react';
import { ActivityIndicator, Text } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { captureException } from '@/kit/reporting';
import type { ToastLink } from '@/kit/toasts';
import { Link } from '@/ui/link';

interface ToastLinkTextProps {
  link: ToastLink;
  onHide: () => void;
  /** The toast must not time out while its link shows a spinner. */
  onWaitingChange: (isWaiting: boolean) => void;
}

export function ToastLinkText({ link, onHide, onWaitingChange }: ToastLinkTextProps) {
  const { t } = useRazoruzuTranslation();
  const [isWaiting, setIsWaiting] = useState(false);

  function setWaiting(next: boolean) {
    setIsWaiting(next);
    onWaitingChange(next);
  }

  async function run(action: NonNullable<ToastLink['action']>) {
    if (action.showLoading) setWaiting(true);
    try {
      await action.callback();
    } catch (error) {
      // The error ends here, so a failed action still takes the spinner away and lets
      // `hideOnPress` close the toast.
      captureException(error, { tags: { type: '[toastAction]' } });
    }
    if (action.showLoading) setWaiting(false);
  }

  async function press() {
    // Its result is not awaited: only the action delays the closing.
    link.callback?.();
    if (link.action) await run(link.action);
    if (link.hideOnPress) onHide();
  }

  if (isWaiting) {
    return (
      <ActivityIndicator size={12} color="white" aria-label={t(link.text)} testID="toast-loading" />
    );
  }
  const shared = {
    children: t(link.text),
    className: 'font-semibold underline',
    onPress: () => void press(),
    testID: 'toast-link',
  };
  return link.href ? (
    <Link inline href={link.href} {...shared} />
  ) : (
    <Text role="link" {...shared} />
  );
}
