/** For what follows from a record of the store: records never change, they are replaced. */
export function oncePerObject<Source extends object, Result>(compute: (source: Source) => Result) {
  const results = new WeakMap<Source, Result>();
  return (source: Source): Result => {
    const result = results.get(source) ?? compute(source);
    results.set(source, result);
    return result;
  };
}
