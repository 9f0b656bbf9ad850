/** Lets the keyboard press everything that a finger can. The phone does so by itself. */
export function listenToPressKeys(): void {}
