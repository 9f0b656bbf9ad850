import { View } from 'react-native';
import { createThemedStyles } from '@/ui/theme';
import { FormHelperText, MESSAGE_LINE_HEIGHT } from './FormHelperText';

/** Keeps one line free under a field, so that an error does not push the form from under a finger. */
export function ErrorSlot({ message, testID }: { message?: string; testID?: string }) {
  const styles = useStyles();
  return (
    <View style={styles.slot}>
      <FormHelperText message={message} testID={testID} />
    </View>
  );
}

const useStyles = createThemedStyles(({ boxScale }) => ({
  // The touch area of a low control above reaches into it.
  slot: { minHeight: MESSAGE_LINE_HEIGHT * boxScale, pointerEvents: 'none' },
}));
