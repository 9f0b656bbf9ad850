import type { Ref } from 'react';
import { StyleSheet, TextInput } from 'react-native';

/** Lets the form focus, and so scroll to, a field that has no text input of its own. */
export function FormEmptyRefInput({ ref }: { ref: Ref<TextInput> }) {
  return <TextInput ref={ref} readOnly aria-hidden tabIndex={-1} style={styles.unseen} />;
}

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 0, opacity: 0, pointerEvents: 'none' },
});
