export interface SdkCall {
  sdk: string;
  method: string;
  args: unknown[];
}

declare global {
  /** What would have gone to the outside SDKs, oldest first. Tests and browser flows read it. */
  var sdkCalls: SdkCall[] | undefined;
}

// A page may stay open for days.
const MAX_CALLS = 1000;

export function record(sdk: string, method: string, ...args: unknown[]): void {
  const calls = (globalThis.sdkCalls ??= []);
  if (calls.push({ sdk, method, args }) > MAX_CALLS) calls.shift();
}

/** Stands in for an SDK: keeps every call, and answers nothing unless `answers` has the method. */
export function createRecorder<Sdk extends object>(sdk: string, answers: Partial<Sdk> = {}): Sdk {
  return new Proxy(answers, {
    get:
      (_, method) =>
      (...args: unknown[]): unknown => {
        record(sdk, String(method), ...args);
        const answer: unknown = Reflect.get(answers, method);
        return typeof answer === 'function' ? answer(...args) : undefined;
      },
  }) as Sdk;
}

export function recordedCalls(sdk: string, method?: string): SdkCall[] {
  return (globalThis.sdkCalls ?? []).filter(
    (call) => call.sdk === sdk && (method === undefined || call.method === method),
  );
}

export function forgetRecordedCalls(): void {
  globalThis.sdkCalls = [];
}
