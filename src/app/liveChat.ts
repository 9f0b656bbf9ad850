import { createStore, createWithEqFunction } from '@/kit/state';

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
  /** The chat has been asked for since the app started. */
  isActivated: boolean;
  loadStatus: LiveChatLoadStatus;
  /**
   * False in a build without its address, and once the flags say that there is none. Until they
   * come, a request to open it is kept.
   */
  isOffered: boolean;
  /** Whom the chat page is opened for. */
  user?: { email: string; userName: string };
  openLiveChat: () => void;
  closeLiveChat: () => void;
  /** @public */
  changeVisibility: (visibility: LiveChatState['visibility']) => void;
  setLiveChatUser: (email: string, userName: string) => void;
  forgetLiveChatUser: () => void;
  setLoadStatus: (loadStatus: LiveChatLoadStatus) => void;
}

/** The support chat's state. It lives here because any error toast may open the chat. */
export const useLiveChatStore = createStore<LiveChatState>((set) => ({
  visibility: 'minimized',
  isActivated: false,
  loadStatus: LiveChatLoadStatus.UNAVAILABLE,
  isOffered: true,
  openLiveChat: () => set({ visibility: 'maximized', isActivated: true }),
  closeLiveChat: () => set({ visibility: 'minimized' }),
  changeVisibility: (visibility) => set({ visibility }),
  setLiveChatUser: (email, userName) => set({ user: { email, userName } }),
  forgetLiveChatUser: () => set({ user: undefined }),
  setLoadStatus: (loadStatus) => set({ loadStatus }),
}));
export const useLiveChatStoreWithEq = createWithEqFunction(useLiveChatStore);
