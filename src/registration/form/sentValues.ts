/**
 * All values of a form but those that travel `Otherwise`. Requests name their members one by one, and
 * with `satisfies` the compiler refuses one that forgets a new field.
 */
export type SentValues<Values, Otherwise extends keyof Values = never> = Record<
  Exclude<keyof Values, Otherwise>,
  unknown
> &
  Record<string, unknown>;
