import { View } from 'react-native';
import { HEADER_HEIGHT } from '@/app/constants';
import { layerStyle } from '@/kit/layers';
import { isPassing, useToastStore } from '@/kit/toasts';
import { HostedToast } from './HostedToast';

/** Renders the passing toasts in a column under the top bar. Mounted once, as a sibling of the screens. */
export function ToastProvider() {
  const toasts = useToastStore((state) => state.toasts).filter(isPassing);

  if (toasts.length === 0) return null;
  return (
    <View style={[layerStyle('toasts'), { top: HEADER_HEIGHT, bottom: 'auto' }]}>
      {toasts.map((toast) => (
        <HostedToast key={toast.id} toast={toast} />
      ))}
    </View>
  );
}
