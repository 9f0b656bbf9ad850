import { StyleSheet } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { Box, Text, TouchableView } from '@/kit/ui';
import { GradientFill } from '@/ui/gradient';
import { LegacyImage } from '@/ui/images';
import { Colors } from '@/ui/theme';
import type { QuickLinkEntry } from './quickLinksConfig';
import { tileLinesOf } from './rules';
import { useQuickLinkAction } from './useQuickLinkAction';

const ICON = { width: 20, height: 20 };

/** The tile's size is fixed, and its longest title fills it. */
const ONE_LINE = { numberOfLines: 1, adjustsFontSizeToFit: true };

export function QuickLink({ link }: { link: QuickLinkEntry }) {
  const { t } = useRazoruzuTranslation();
  const actionHandler = useQuickLinkAction(link.action);
  const label = t(link.label);
  const { above, title } = tileLinesOf(label);

  return (
    <TouchableView
      testID={`quick-link-${link.id}`}
      role="link"
      aria-label={label}
      className="flex-1 overflow-hidden rounded-sm border-[0.5px] border-primary"
      onPress={actionHandler}
    >
      <GradientFill from={Colors.dark800} to={Colors.dark600} towards="right" end={0.63} />
      <Box className="flex-1 flex-row items-center gap-1 pl-1.25">
        <QuickLinkIcon icon={link.icon} />
        <Box className="flex-1">
          {above && (
            <Text {...ONE_LINE} className="text-xs italic">
              {above}
            </Text>
          )}
          <Text {...ONE_LINE} className="font-bold text-primary italic" style={styles.title}>
            {title}
          </Text>
        </Box>
      </Box>
    </TouchableView>
  );
}

function QuickLinkIcon({ icon: Icon }: { icon: QuickLinkEntry['icon'] }) {
  return (
    <Box testID="quick-link-icon">
      {typeof Icon === 'string' ? (
        <LegacyImage
          {...ICON}
          src={`/graphical/sport/${Icon}.svg`}
          fallback="/system/flags/International.svg"
          priority="high"
        />
      ) : (
        <Icon {...ICON} />
      )}
    </Box>
  );
}

// Set tight, so that EKSTRAKLASA fits a third of a narrow phone.
const styles = StyleSheet.create({ title: { fontSize: 11, letterSpacing: -0.6 } });
