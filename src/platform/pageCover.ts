/**
 * Call it while a `Modal` of React Native is open; the function that comes back ends it. On the phone
 * that is a window of its own, which a screen reader does not leave.
 */
export const coverPage: () => () => void = () => () => {};
