const DEVICES = { WEB: 'web', SERVER: 'server', MOBILE: 'mobile' } as const;

/** The browser build behaves like the phone too, unless it is built with the web layout. */
export const isWebApp = process.env.EXPO_PUBLIC_LAYOUT === DEVICES.WEB;
export const isMobile = !isWebApp;
/** @public */
export const isAndroid = true;
/** @public */
export const isIOS = false;
