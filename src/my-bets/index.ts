export { MyBetsScreen } from './screen/MyBetsScreen';
