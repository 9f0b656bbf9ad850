/** "login" and "input" give "login-input"; a field without a test id gives its parts none. */
export function subTestId(testID: string | undefined, suffix: string): string | undefined {
  return testID && `${testID}-${suffix}`;
}
