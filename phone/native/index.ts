// Only what is Kotlin or Java on the phone is faked. Each fake follows that source, not the types.
import 'react-native-gesture-handler/jestSetup';
import './system';
import './network';
import './expoModules';
import './sdks';
import './views';
