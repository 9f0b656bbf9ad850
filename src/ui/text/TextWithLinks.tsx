import { Text, type StyleProp, type TextStyle } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { createThemedStyles } from '@/ui/theme';
import { ActionText, type LinkRecord } from './ActionText';
import { LinkPlaces } from './LinkPlaces';
import { splitLinkPlaces } from './splitLinkPlaces';

export interface TextWithLinksProps {
  /** A translation key or a finished text, with "|ANCHOR:id|" where a link stands. */
  text: string;
  links?: Record<string, LinkRecord>;
  textStyle?: StyleProp<TextStyle>;
  actionStyle?: StyleProp<TextStyle>;
  id?: string;
  'aria-hidden'?: boolean;
  testID?: string;
}

/** A text of a form whose links open outside addresses or run something. */
export function TextWithLinks({
  text,
  links = {},
  textStyle,
  actionStyle,
  testID,
  ...props
}: TextWithLinksProps) {
  const { t } = useRazoruzuTranslation();
  const styles = useStyles();

  return (
    <Text {...props} style={[styles.text, textStyle]} testID={testID}>
      <LinkPlaces
        pieces={splitLinkPlaces(t(text))}
        links={links}
        renderLink={(link) => <ActionText linkData={link} style={actionStyle} testID={testID} />}
      />
    </Text>
  );
}

const useStyles = createThemedStyles(({ colors, fonts }) => ({
  text: { ...fonts.titleSmall, width: '100%', color: colors.dark100 },
}));
