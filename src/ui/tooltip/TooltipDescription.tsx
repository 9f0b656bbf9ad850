import RenderHtml, { defaultSystemFonts } from '@native-html/render';
import { useWindowDimensions, View, type ViewProps } from 'react-native';
import { FontFamily, useTheme } from '@/ui/theme';

const SIDE_INSETS = 24;
const NO_MARGINS = { marginTop: 0, marginBottom: 0 };
const TAG_STYLES = { ul: NO_MARGINS, p: NO_MARGINS };
const SYSTEM_FONTS = [...defaultSystemFonts, FontFamily.Inter];

/** A market's description, which the operator writes in HTML, drawn as native text. */
export function TooltipDescription({ html, style, ...props }: ViewProps & { html: string }) {
  const { colors, fontFamily, fontSizes } = useTheme().theme;
  const { width } = useWindowDimensions();

  return (
    <View {...props} style={[{ width: '100%' }, style]}>
      <RenderHtml
        source={{ html }}
        contentWidth={width - SIDE_INSETS}
        systemFonts={SYSTEM_FONTS}
        tagsStyles={TAG_STYLES}
        baseStyle={{
          color: colors.gray1,
          fontFamily: fontFamily.primary,
          fontSize: fontSizes.lg,
          fontWeight: '500',
          lineHeight: 22,
        }}
      />
    </View>
  );
}
