/** Names the theme on the page's root element. The phone has no page. */
export const markPageTheme: (name: string) => void = () => {};
