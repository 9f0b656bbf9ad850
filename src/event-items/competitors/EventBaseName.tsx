/*
 * Renders a single name with the styles that the competitors' lines use, cut after two lines of
 * text where a competitor gets one.
 */
import { Text, View } from 'react-native';
import { useNameStyles } from './useNameStyles';

interface Props {
  name: string;
  isPopular?: boolean;
  testID?: string;
}

/** A name in the room of two competitors. */
export function EventBaseName({ name, isPopular, testID }: Props) {
  const styles = useNameStyles();
  return (
    <View style={styles.names}>
      <Text numberOfLines={2} testID={testID} style={isPopular ? styles.popularName : styles.name}>
        {name}
      </Text>
    </View>
  );
}
