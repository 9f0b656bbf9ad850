import { Text } from 'react-native';

/** What the start is compared with: the same tools, page and entry file around one text. */
export function App() {
  return <Text testID="bare-text">Kelvaro</Text>;
}
