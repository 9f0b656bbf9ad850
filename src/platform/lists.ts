/** Whether a view gets `onLayout` also when it only moves. */
export const reportsMoves: boolean = true;

/** A list mounts its next rows on a timer. The phone's does so by itself. */
export function mountRowsOnTime(): void {}

/** Whether the system moves and fades rows by itself, at no cost to our own thread. */
export const animatesRowsCheaply: boolean = true;
