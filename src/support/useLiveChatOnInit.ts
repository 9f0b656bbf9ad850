import { useLiveChatStore } from '@/app/liveChat';
import { useFocusEffect } from '@/kit/focus';
import type { ChatUser } from './chatUser';

/** For a screen that opens the support chat each time it is shown. */
export function useLiveChatOnInit(openOnFocus: boolean, { email = '', name = '' }: ChatUser = {}) {
  useFocusEffect(() => {
    if (!openOnFocus) return;
    const { setLiveChatUser, openLiveChat } = useLiveChatStore.getState();
    if (email || name) setLiveChatUser(email, name);
    openLiveChat();
  }, [openOnFocus, email, name]);
}
