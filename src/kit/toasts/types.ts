export type ToastType = 'error' | 'info' | 'success' | 'warning';

export interface ToastLink {
  /** A translation key or a finished text. */
  text: string;
  /** A path inside the app. */
  href?: string;
  callback?: () => void;
  /** Work that takes a while. With `showLoading` the toast waits for it, showing a spinner. */
  action?: { callback: () => unknown; showLoading?: boolean };
  hideOnPress?: boolean;
}

export interface ToastOptions {
  /** A finished text. */
  title?: string;
  /** In milliseconds. What stays until it is closed gets room of its own at the screen's foot. */
  duration?: number | 'until-closed';
  /** By the id that the message's link places name. */
  links?: Record<string, ToastLink>;
}

export interface ToastRecord extends ToastOptions {
  /** A translation key or a finished text. */
  message: string;
  type: ToastType;
}

export interface ShownToast extends ToastRecord {
  id: string;
  isLeaving?: boolean;
}
