/*
 * Gates a pop-up's place in the queue: while it is disabled, or needs a session that is missing,
 * nothing is mounted, and the wrapper's clean-up takes its id out again.
 */
import type { ReactNode } from 'react';
import { isSignedInSelector, useAuthStore } from '../auth';
import { NotificationQueueWrapper } from './NotificationQueueWrapper';

interface Props {
  id: string;
  /** The pop-up joins the queue on sign-in and leaves it on sign-out. */
  requireSignIn?: boolean;
  enabled?: boolean;
  children: ReactNode;
}

export function NotificationQueueProvider({
  id,
  requireSignIn = false,
  enabled = true,
  children,
}: Props) {
  const isSignedIn = useAuthStore(isSignedInSelector);
  if (!enabled || (requireSignIn && !isSignedIn)) return null;
  return <NotificationQueueWrapper id={id}>{children}</NotificationQueueWrapper>;
}
