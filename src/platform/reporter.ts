/*
 * Connects the app to Sentry and strips texts and records before an event leaves. `init` sets up
 * the SDK with the caller's two strip functions, which run on breadcrumbs as they arise and again
 * on the whole error event. The other methods pass their arguments straight on.
 */
import * as Sentry from '@sentry/react-native';
import type { ComponentType } from 'react';

export interface ReporterOptions {
  /** Without it nothing is sent. */
  dsn: string;
  environment: string;
  traceTargets: string[];
  /** Applied to what the SDK gathers by itself: breadcrumbs and uncaught errors. */
  stripText: (text: string) => string;
  stripRecord: (record: Record<string, unknown>) => Record<string, unknown>;
}

export interface ReportContext {
  tags?: Record<string, string>;
  extra?: Record<string, unknown>;
}

interface Reporter {
  init(options: ReporterOptions): void;
  captureException(error: unknown, context?: ReportContext): void;
  setUser(user: { id?: string; email?: string } | null): void;
  registerNavigationContainer(container: unknown): void;
  wrapRootComponent(Root: ComponentType): ComponentType;
}

/**
 * Made once, as the module loads: `init` hands it to the SDK, and `registerNavigationContainer`
 * has to reach that same instance.
 */
const navigation = Sentry.reactNavigationIntegration();

export const reporter: Reporter = {
  init({ dsn, environment, traceTargets, stripText, stripRecord }) {
    // An empty `dsn` switches off the native half too, not just the JavaScript one.
    const enabled = dsn !== '';
    const stripBreadcrumb = (crumb: Sentry.Breadcrumb): Sentry.Breadcrumb => ({
      ...crumb,
      message: crumb.message && stripText(crumb.message),
      data: crumb.data && stripRecord(crumb.data),
    });
    Sentry.init({
      dsn,
      enabled,
      enableNative: enabled,
      environment,
      enableAutoPerformanceTracing: false,
      tracePropagationTargets: traceTargets,
      integrations: [navigation],
      beforeBreadcrumb: stripBreadcrumb,
      // Breadcrumbs from JavaScript come through here a second time, so both strip functions must
      // cope with their own output. Fields not named here, such as tags and the user, pass
      // unchanged.
      beforeSend: (event) => ({
        ...event,
        request: undefined,
        message: event.message && stripText(event.message),
        extra: event.extra && stripRecord(event.extra),
        // The native side adds breadcrumbs that never passed `beforeBreadcrumb`.
        breadcrumbs: event.breadcrumbs?.map(stripBreadcrumb),
        exception: event.exception && {
          values: event.exception.values?.map((thrown) => ({
            ...thrown,
            value: thrown.value && stripText(thrown.value),
          })),
        },
      }),
    });
  },
  captureException: (error, context) => void Sentry.captureException(error, context),
  setUser: (user) => Sentry.setUser(user),
  registerNavigationContainer: (container) => navigation.registerNavigationContainer(container),
  wrapRootComponent: (Root) => Sentry.wrap(Root),
};
