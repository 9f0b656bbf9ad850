import { z } from 'zod';
import { createFaultReport } from './reportFault';

type OptionalFields<Shape extends Record<string, z.ZodType>> = {
  [Name in keyof Shape]: z.ZodCatch<z.ZodOptional<Shape[Name]>>;
};

/**
 * Fields of an answer that the app can do without, to be spread into its `z.object`. One that cannot
 * be read is reported and counts as absent, as does null.
 */
export function optionalFields<Shape extends Record<string, z.ZodType>>(
  shape: Shape,
): OptionalFields<Shape> {
  const report = createFaultReport('optionalFields');
  const fields = Object.entries<z.ZodType>(shape).map(([name, schema]) => [
    name,
    schema.optional().catch(({ input, error }: z.core.$ZodCatchCtx) => {
      const issues = error.issues.map((issue) => ({ ...issue, path: [name, ...issue.path] }));
      if (input !== null) report(new z.ZodError(issues));
      return undefined;
    }),
  ]);
  return Object.fromEntries(fields) as OptionalFields<Shape>;
}
