/** The origin of the page that the app runs in. A phone has none. */
export const pageOrigin: string | undefined = undefined;
