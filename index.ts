import '@/platform/schemas';
import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { App } from '@/root/App';

AppRegistry.registerComponent('Mobile', () => App);
// The generated Android activity and the browser's page start the same app under Expo's own name.
registerRootComponent(App);
