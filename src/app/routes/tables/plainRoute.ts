/** A route entry that is reached by its own path. */
export function plainRoute<Id extends string, Name extends string, Path extends string>(
  id: Id,
  name: Name,
  path: Path,
) {
  return { id, name, path, navigate: { path } };
}
