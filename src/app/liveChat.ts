import { createStore } from '@/kit/state';

export const LiveChatLoadStatus = {
  UNAVAILABLE: 'unavailable',
  IDLE: 'idle',
  LOADING: 'loading',
  READY: 'ready',
  FAILED: 'failed',
} as const;

export type LiveChatLoadStatus = (typeof LiveChatLoadStatus)[keyof typeof LiveChatLoadStatus];

interface LiveChatState {
  visibility: 'minimized' | 'maximized';
  loadStatus: LiveChatLoadStatus;
  /** Whom the chat page is opened for. */
  user?: { email: string; userName: string };
  openLiveChat: () => void;
  closeLiveChat: () => void;
  setLiveChatUser: (email: string, userName: string) => void;
  forgetLiveChatUser: () => void;
  setLoadStatus: (loadStatus: LiveChatLoadStatus) => void;
}

/** The support chat's state. It lives here because any error toast may open the chat. */
export const useLiveChatStore = createStore<LiveChatState>((set) => ({
  visibility: 'minimized',
  loadStatus: LiveChatLoadStatus.UNAVAILABLE,
  openLiveChat: () => set({ visibility: 'maximized' }),
  closeLiveChat: () => set({ visibility: 'minimized' }),
  setLiveChatUser: (email, userName) => set({ user: { email, userName } }),
  forgetLiveChatUser: () => set({ user: undefined }),
  setLoadStatus: (loadStatus) => set({ loadStatus }),
}));
