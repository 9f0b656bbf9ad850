import 'react-native-gesture-handler/jestSetup';
import '@shopify/flash-list/jestSetup';
import { setUpTests } from 'react-native-reanimated';

jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
jest.mock('react-native-keyboard-controller', () =>
  require('react-native-keyboard-controller/jest'),
);
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

setUpTests();

// Metro normally tells the class-name engine its themes.
require('uniwind').Uniwind.__reinit(
  () => ({ stylesheet: {}, vars: {}, scopedVars: {} }),
  ['light', 'dark', 'fantasy'],
);
