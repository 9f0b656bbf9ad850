import RenderHtml, {
  defaultSystemFonts,
  type DomVisitorCallbacks,
  type MixedStyleDeclaration,
} from '@native-html/render';
import { useWindowDimensions } from 'react-native';
import { FontFamily, useTheme } from '../theme';

interface HtmlTextProps {
  html: string;
  /** Laid over the look of running text. */
  style?: MixedStyleDeclaration;
  listIndent?: number;
}

const SIDE_INSETS = 24;
const NO_MARGINS = { marginTop: 0, marginBottom: 0 };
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

/** HTML that the operator writes, rendered as native text. */
export function HtmlText({ html, style, listIndent }: HtmlTextProps) {
  const { colors, fontFamily, fontSizes, letterScale } = useTheme().theme;
  const { width } = useWindowDimensions();

  return (
    <RenderHtml
      source={{ html }}
      contentWidth={width - SIDE_INSETS}
      ignoredDomTags={DROPPED_TAGS}
      domVisitors={ONLY_TEXT}
      systemFonts={SYSTEM_FONTS}
      tagsStyles={{
        p: NO_MARGINS,
        ul: listIndent ? { ...NO_MARGINS, marginHorizontal: listIndent } : NO_MARGINS,
      }}
      baseStyle={{
        color: colors.gray1,
        fontFamily: fontFamily.primary,
        fontSize: fontSizes.lg,
        lineHeight: 22 * letterScale,
        ...style,
      }}
    />
  );
}
