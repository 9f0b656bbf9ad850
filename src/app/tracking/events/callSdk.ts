/** Tracking is never worth a failed bet or a crash: a failure of the SDK ends in the console. */
export function callSdk(call: () => Promise<unknown> | void): void {
  try {
    call()?.catch(warn);
  } catch (failure) {
    warn(failure);
  }
}

function warn(failure: unknown): void {
  console.warn('An SDK call failed', failure);
}
