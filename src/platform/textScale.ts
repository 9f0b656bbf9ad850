import { Dimensions } from 'react-native';

/** Android multiplies the letters and line heights of each text by the customer's text size. */
export const isTextScaledBySystem: boolean = true;

/** The text size that the customer has set: 1 is the usual one, 1.3 stands for 130 %. */
export function getTextScale(): number {
  return Dimensions.get('window').fontScale;
}

/** The process outlives a change of the text size. */
export function watchTextScale(onChange: () => void): () => void {
  const subscription = Dimensions.addEventListener('change', onChange);
  return () => subscription.remove();
}
