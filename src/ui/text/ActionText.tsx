import { Text, type GestureResponderEvent, type StyleProp, type TextStyle } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { Link } from '@/ui/link';
import { createThemedStyles } from '@/ui/theme';
import { useLinkAction, type LinkAction } from './useLinkAction';

export interface LinkRecord {
  /** A translation key or a finished text. A link without it is not shown. */
  text?: string;
  /** An address outside the app. */
  url?: string;
  callback?: () => void;
  action?: LinkAction;
}

interface ActionTextProps {
  linkData: LinkRecord;
  style?: StyleProp<TextStyle>;
  testID?: string;
}

/** One link inside a text. A record that leads nowhere is shown as plain words. */
export function ActionText({ linkData, style, testID }: ActionTextProps) {
  const { text, url, callback, action } = linkData;
  const { t } = useRazoruzuTranslation();
  const styles = useStyles();
  const { run, isLocked, secondsLeft } = useLinkAction(action);

  if (!text) return null;
  if (!url && !action && !callback) return t(text);

  const linkTestID = testID && `${testID}-link`;
  const wordsStyle = [styles.link, isLocked && styles.locked, style];

  function press(event?: GestureResponderEvent) {
    // A link in a checkbox's label must not tick the checkbox.
    event?.stopPropagation();
    if (isLocked) return;
    run();
    callback?.();
  }

  return (
    <>
      {url ? (
        <Link inline href={url} target="_blank" onPress={press} testID={linkTestID}>
          <Text style={wordsStyle}>{t(text)}</Text>
        </Link>
      ) : (
        <Text
          role="link"
          aria-disabled={isLocked}
          onPress={press}
          style={wordsStyle}
          testID={linkTestID}
        >
          {t(text)}
        </Text>
      )}
      {secondsLeft > 0 && <Text style={styles.countdown}>{` (${secondsLeft}s)`}</Text>}
    </>
  );
}

const useStyles = createThemedStyles(({ colors }) => ({
  link: { color: colors.brandYellow, textDecorationLine: 'underline' },
  locked: { color: colors.dark200 },
  countdown: { color: colors.brandYellow },
}));
