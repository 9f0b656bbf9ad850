import type { Ref } from 'react';
import { StyleSheet, TextInput } from 'react-native';

/**
 * Lets the form focus, and so scroll to, a field that has no text input of its own. Android gives no
 * focus to an input that is read-only or has no size, so this one only keeps the keyboard away.
 */
export function FormEmptyRefInput({ ref }: { ref: Ref<TextInput> }) {
  return (
    <TextInput
      ref={ref}
      value=""
      inputMode="none"
      caretHidden
      aria-hidden
      tabIndex={-1}
      style={styles.unseen}
    />
  );
}

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, opacity: 0, pointerEvents: 'none' },
});
