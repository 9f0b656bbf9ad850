import { View, type ViewProps } from 'react-native';
import { HtmlText } from '../html';

/** A market's description, which the operator writes in HTML. */
export function TooltipDescription({ html, style, ...props }: ViewProps & { html: string }) {
  return (
    <View {...props} style={[{ width: '100%' }, style]}>
      <HtmlText html={html} style={{ fontWeight: '500' }} />
    </View>
  );
}
