/*
 * Stands between the app and the platform's reporter. Errors, tags and extra data are stripped
 * here before they are passed on, and `init` also hands the strippers to the reporter for what it
 * gathers by itself. The remaining functions pass their arguments on as they are.
 */
import type { ComponentType } from 'react';
import { reporter, type ReportContext, type ReporterOptions } from '@/platform/reporter';
import { stripRecord, stripText, stripThrown } from './secrets';

export type CrashReporterOptions = Pick<ReporterOptions, 'dsn' | 'environment' | 'traceTargets'>;

export function init(options: CrashReporterOptions): void {
  // The strippers come after the spread, so no member of `options` can replace them.
  reporter.init({ ...options, stripText, stripRecord });
}

/** Reports an error or a message, without its secrets. Never throws. */
export function captureException(error: unknown, context: ReportContext = {}): void {
  // Stripping runs inside the `try` too: a getter that throws while extra data is copied ends as a
  // warning, not as a second failure in the caller's error handling.
  try {
    const { tags, extra } = context;
    reporter.captureException(stripThrown(error), {
      ...(tags && { tags: stripTags(tags) }),
      ...(extra && { extra: stripRecord(extra) }),
    });
  } catch (failure) {
    console.warn('A failure could not be reported', failure);
  }
}

export function setUser(user: { id?: string; email?: string } | null): void {
  reporter.setUser(user);
}

/** From then on, changes of screen become breadcrumbs. */
export function registerNavigationContainer(container: unknown): void {
  reporter.registerNavigationContainer(container);
}

export function wrapRootComponent(Root: ComponentType): ComponentType {
  return reporter.wrapRootComponent(Root);
}

function stripTags(tags: Record<string, string>): Record<string, string> {
  return Object.fromEntries(Object.entries(tags).map(([name, text]) => [name, stripText(text)]));
}
