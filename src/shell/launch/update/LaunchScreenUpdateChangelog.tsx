/*
 * Shows the title and text of the changelog that belongs to the known mobile version. Only the
 * description scrolls; the title keeps its place above it.
 */
import { ScrollView } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { KEYBOARD_SCROLLABLE } from '@/kit/lists';
import { Box } from '@/kit/ui';
import { HtmlText } from '@/ui/html';
import { Colors, useTheme } from '@/ui/theme';
import { useMobileVersion } from '../mobileVersion';

const TITLE = {
  textAlign: 'center',
  fontWeight: '900',
  color: Colors.brandYellow,
} as const;

export function LaunchScreenUpdateChangelog() {
  const { t } = useRazoruzuTranslation();
  const { fontSizes } = useTheme().theme;
  // The changelog may be absent, hence the optional reads below. Title and description fall back
  // to a translated text each on its own, and || makes an empty string fall back as well.
  const changelog = useMobileVersion((version) => version.changelog);
  return (
    <Box className="flex-1 gap-9 px-3">
      <HtmlText
        html={changelog?.title || t('sb_mobileUpdate:changelog.title')}
        style={{ ...TITLE, fontSize: fontSizes.xxl }}
      />
      <ScrollView persistentScrollbar {...KEYBOARD_SCROLLABLE}>
        <HtmlText
          html={changelog?.description || t('sb_mobileUpdate:changelog.description')}
          listIndent={10}
        />
      </ScrollView>
    </Box>
  );
}
