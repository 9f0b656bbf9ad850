/*
 * Readies Jest for components that rely on native modules: most get their library's own mock,
 * passkeys and the web view a minimal one, and the class-name engine starts with colours alone.
 */
import 'react-native-gesture-handler/jestSetup';
import { readFileSync } from 'node:fs';
import { setUpTests } from 'react-native-reanimated';

jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
jest.mock('react-native-keyboard-controller', () =>
  require('react-native-keyboard-controller/jest'),
);
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('react-native-passkeys', () => ({ isSupported: () => false }));
// React renders a string type as a host element, so its props can be read in a test.
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

setUpTests();

// Metro normally compiles the style sheet for the class-name engine. Here it gets the colours only.
const colors = readFileSync('src/global.css', 'utf8').matchAll(/(--color-[\w-]+): (#\w+);/g);
/**
 * The last entry of a repeated name wins in `fromEntries`, so reversing keeps the first in the
 * sheet: of #111 and then #222, #111 stays.
 */
const vars = Object.fromEntries(
  [...colors].reverse().map(([, name, value]) => [name, () => value]),
);
require('uniwind').Uniwind.__reinit(
  () => ({ stylesheet: {}, vars, scopedVars: {} }),
  ['light', 'dark', 'fantasy'],
);
