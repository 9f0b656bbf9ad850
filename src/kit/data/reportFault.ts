import type { z } from 'zod';
import { captureException } from '../reporting';

/** A feed sends the same faulty record again and again. Each kind of fault is reported once. */
const MAX_REPORTS = 20;

/** For one schema, whose name the reports carry. */
export function createFaultReport(schemaName: string) {
  const reported = new Set<string>();

  return function reportFault(error: z.ZodError): void {
    const fault = error.issues.map(({ code, path }) => `${code} ${path.join('.')}`).join();
    if (reported.has(fault) || reported.size === MAX_REPORTS) return;
    reported.add(fault);
    captureException(error, { tags: { type: `[${schemaName}]` } });
  };
}
