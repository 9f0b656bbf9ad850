import { createStore } from '@/kit/state';
import { push, type PushClick } from '@/platform/push';
import { callSdk } from '../tracking/events';

/** Empty while the SDK has not started; it stays so when the start fails. */
export const usePushStore = createStore<{ startedAppId?: string }>(() => ({}));

export const OneSignalService = {
  initialize: (appId: string) =>
    callSdk(() => {
      push.initialize(appId);
      usePushStore.setState({ startedAppId: appId });
    }),

  /** @public */
  getPermissionStatus: () => push.getPermissionStatus(),

  /** Asks only a customer who has not decided yet. */
  async obtainPermission(): Promise<boolean> {
    try {
      const permission = await push.getPermission();
      return permission === 'default' ? await push.requestPermission() : permission === 'granted';
    } catch (failure) {
      console.warn('The push permission could not be obtained', failure);
      return false;
    }
  },

  login: (externalId: string) => callSdk(() => push.login(externalId)),
  logout: () => callSdk(() => push.logout()),

  /** Tapped notifications that carry a link. Returns the function that stops listening. */
  onLinkTapped(listener: (link: string) => void): () => void {
    const onClick = ({ notification }: PushClick) => {
      const link = notification.launchURL || notification.launchUrl;
      if (link) listener(link);
    };
    callSdk(() => push.addClickListener(onClick));
    return () => callSdk(() => push.removeClickListener(onClick));
  },
};
