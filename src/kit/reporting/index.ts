export {
  captureException,
  init,
  registerNavigationContainer,
  setUser,
  wrapRootComponent,
} from './crashReporter';
