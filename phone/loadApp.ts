// Import it before anything of the app, which then loads in the same order as on a phone.
import './guards';
import { AppRegistry } from 'react-native';

// Here and not in a test: with a cold cache the compiling takes minutes.
const register = jest.spyOn(AppRegistry, 'registerComponent');
require('../index');

/** What the entry file registers for the Android activity, after Expo's placeholder. */
export const App = register.mock.calls
  .filter(([name]) => name === 'main')
  .at(-1)![1]();
