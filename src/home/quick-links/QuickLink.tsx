/*
 * Draws one tile of the quick links from its config entry. The entry's action becomes the press
 * handler, and its translated label is split into a small line above and a title.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { Box, FittingText, TouchableView } from '@/kit/ui';
import { GradientFill } from '@/ui/gradient';
import { LegacyImage } from '@/ui/images';
import { Colors } from '@/ui/theme';
import type { QuickLinkEntry } from './quickLinksConfig';
import { tileLinesOf } from './rules';
import { useQuickLinkAction } from './useQuickLinkAction';

const ICON = { width: 20, height: 20 };

export function QuickLink({ link }: { link: QuickLinkEntry }) {
  const { t } = useRazoruzuTranslation();
  const actionHandler = useQuickLinkAction(link.action);
  // The undivided label also names the link for screen readers, which would otherwise get it in
  // two pieces.
  const label = t(link.label);
  // `above` may be empty, and then the title stands alone.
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
      <Box className="flex-1 flex-row items-center gap-1 px-1.25">
        <QuickLinkIcon icon={link.icon} />
        <Box className="flex-1">
          {above && <FittingText className="text-xs italic">{above}</FittingText>}
          <FittingText className="text-[calc(11px*var(--letter-scale))] font-bold tracking-[-0.6px] text-primary italic">
            {title}
          </FittingText>
        </Box>
      </Box>
    </TouchableView>
  );
}

/**
 * The prop is renamed with a capital because JSX takes a lower-case tag for a built-in element. A
 * text such as 'soccer' becomes the image /graphical/sport/soccer.svg, with a flag picture as
 * fallback; anything else is rendered as a component. Both get the same size.
 */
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
