// What stands on the page's root element. The phone has no page.

export const markPageTheme: (name: string) => void = () => {};

/** A screen reader takes its voice from it. On the phone it has the system's. */
export const markPageLanguage: (code: string) => void = () => {};
