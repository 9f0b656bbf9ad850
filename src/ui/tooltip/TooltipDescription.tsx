import RenderHtml, { defaultSystemFonts, type DomVisitorCallbacks } from '@native-html/render';
import { useWindowDimensions, View, type ViewProps } from 'react-native';
import { FontFamily, useTheme } from '@/ui/theme';

const SIDE_INSETS = 24;
const NO_MARGINS = { marginTop: 0, marginBottom: 0 };
const TAG_STYLES = { ul: NO_MARGINS, p: NO_MARGINS };
const SYSTEM_FONTS = [...defaultSystemFonts, FontFamily.Inter];

const TEXT_TAGS = new Set(
  'html body p div span br b strong i em u s small sub sup ul ol li h1 h2 h3 h4 h5 h6'.split(' '),
);
/** What these hold is no text to read. */
const DROPPED_TAGS = 'head script style iframe object embed svg template noscript'.split(' ');

/** Any other tag, such as a link or a picture, leaves its words and nothing else. */
const ONLY_TEXT: DomVisitorCallbacks = {
  onElement(element) {
    if (!TEXT_TAGS.has(element.name)) element.name = 'span';
    element.attribs = {};
  },
};

/** A market's description, which the operator writes in HTML, drawn as native text. */
export function TooltipDescription({ html, style, ...props }: ViewProps & { html: string }) {
  const { colors, fontFamily, fontSizes } = useTheme().theme;
  const { width } = useWindowDimensions();

  return (
    <View {...props} style={[{ width: '100%' }, style]}>
      <RenderHtml
        source={{ html }}
        contentWidth={width - SIDE_INSETS}
        ignoredDomTags={DROPPED_TAGS}
        domVisitors={ONLY_TEXT}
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
