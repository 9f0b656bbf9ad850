import { StyleSheet, type ViewStyle } from 'react-native';

/** What lies above what, among the children of the root layout. The screens are at 0. */
const LAYERS = StyleSheet.create({
  modals: atHeight(20),
  toasts: atHeight(30),
  launch: atHeight(40),
});

/** Fills the parent at the layer's height, and lets touches through where it draws nothing. */
export const layerStyle = (layer: keyof typeof LAYERS) => LAYERS[layer];

function atHeight(zIndex: number): ViewStyle {
  // Android draws by elevation before z-index. Without a background it casts no shadow.
  return { position: 'absolute', inset: 0, zIndex, elevation: zIndex, pointerEvents: 'box-none' };
}
