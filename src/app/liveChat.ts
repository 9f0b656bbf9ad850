import { createStore, createWithEqFunction } from '@/kit/state';

export const LiveChatLoadStatus = {
  UNAVAILABLE: 'unavailable',
  IDLE: 'idle',
  LOADING: 'loading',
  READY: 'ready',
  FAILED: 'failed',
} as const;

export type LiveChatLoadStatus = (typeof LiveChatLoadStatus)[keyof typeof LiveChatLoadStatus];

type Visibility = 'minimized' | 'maximized';

interface LiveChatState {
  visibility: Visibility;
  /** The chat has been opened at least once in this run. */
  isActivated: boolean;
  loadStatus: LiveChatLoadStatus;
  /** Whom the chat page is opened for. */
  user?: { email: string; userName: string };
  openLiveChat: () => void;
  closeLiveChat: () => void;
  setLiveChatUser: (email: string, userName: string) => void;
  forgetLiveChatUser: () => void;
  changeVisibility: (visibility: Visibility) => void;
  setLoadStatus: (loadStatus: LiveChatLoadStatus) => void;
}

/** The support chat's state. It lives here because any error toast may open the chat. */
export const useLiveChatStore = createStore<LiveChatState>((set) => ({
  visibility: 'minimized',
  isActivated: false,
  loadStatus: LiveChatLoadStatus.UNAVAILABLE,
  openLiveChat: () => set({ isActivated: true, visibility: 'maximized' }),
  closeLiveChat: () => set({ visibility: 'minimized' }),
  setLiveChatUser: (email, userName) => set({ user: { email, userName } }),
  forgetLiveChatUser: () => set({ user: undefined }),
  changeVisibility: (visibility) => set({ visibility }),
  setLoadStatus: (loadStatus) => set({ loadStatus }),
}));

export const useLiveChatStoreWithEq = createWithEqFunction(useLiveChatStore);
