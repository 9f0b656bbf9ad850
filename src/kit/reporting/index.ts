export {
  captureException,
  init,
  registerNavigationContainer,
  setUser,
  wrapRootComponent,
  type CrashReporterOptions,
} from './crashReporter';
