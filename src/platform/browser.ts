export interface Browser {
  userAgent: string;
  isTouchDevice: boolean;
  windowWidth: number;
}

/** The browser that the app runs in. A phone has none. */
export function readBrowser(): Browser | undefined {
  return undefined;
}
