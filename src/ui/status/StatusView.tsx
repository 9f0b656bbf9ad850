/*
 * Draws an outcome as a picture, texts and at most one button, fades it in and hands the texts to
 * the announcement hook. A responsive query picks one of two layouts: stacked and centred on a
 * narrow screen, otherwise picture and texts side by side on a filled panel. Styles from the
 * caller come after the view's own in each list, so they win.
 */
import { Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { FadeIn } from 'react-native-reanimated';
import { useAnnouncement } from '@/kit/hooks';
import { AnimatedBox } from '@/kit/motion';
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { Button } from '@/ui/button';
import { createThemedStyles } from '@/ui/theme';
import { STATUS_PICTURES, type StatusProps } from './Status';

/**
 * Expands to `style`, `statusContainerStyles`, `textContainerStyles`, `titleContainerStyles` and
 * `buttonContainerStyles`, one for each box that a caller may restyle.
 */
type StyledPart = 'style' | `${'status' | 'text' | 'title' | 'button'}ContainerStyles`;
/**
 * `className` is left out because the boxes here take style objects.
 */
type StatusViewProps = Omit<StatusProps, 'className'> &
  Partial<Record<StyledPart, StyleProp<ViewStyle>>>;

/**
 * Built once for the module, so that each render passes the same object.
 */
const FADE_IN = FadeIn.duration(300);

/** How an account operation ended, over a whole screen or sheet. The card is `Status`. */
export function StatusView(props: StatusViewProps) {
  const { type, title, subtitle, btnActionText, btnActionClick, iconSize = 90 } = props;
  // The result of the query becomes `isNarrow` in the styles below.
  const styles = useStyles(useResponsiveView(BreakpointsQuery.isMobile));
  // A custom icon wins over the type; with neither, no picture is drawn.
  const Icon = props.customIcon ?? (type && STATUS_PICTURES[type]);
  // It takes the place of a form, in a sheet whose name stays as it was.
  useAnnouncement([title, subtitle].filter(Boolean).join('. '));

  return (
    <AnimatedBox entering={FADE_IN} style={[styles.view, props.style]} testID={props.testID}>
      <View style={[styles.status, props.statusContainerStyles]}>
        {Icon && <Icon width={iconSize} height={iconSize} />}
        <View style={[styles.texts, props.textContainerStyles]}>
          <View style={[styles.titles, props.titleContainerStyles]}>
            {!!title && <Text style={styles.title}>{title}</Text>}
            {!!subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
          </View>
        </View>
      </View>
      {btnActionClick && !!btnActionText && (
        <View style={[styles.action, props.buttonContainerStyles]}>
          <Button
            size="big"
            title={btnActionText}
            onPress={() => btnActionClick()}
            testID="deposit-status-button"
          />
        </View>
      )}
    </AnimatedBox>
  );
}

/**
 * The flag changes whole groups of styles, not just sizes: a narrow view has no padding or
 * background of its own, and its button stretches over the full width, where the wide one keeps it
 * at the end of the row.
 */
const useStyles = createThemedStyles(({ colors, fonts, radius, spacing }, isNarrow: boolean) => ({
  view: isNarrow
    ? { flexGrow: 1, alignItems: 'center', marginTop: spacing.xxl }
    : {
        flexGrow: 1,
        padding: spacing.md,
        borderRadius: radius.sm,
        backgroundColor: colors.dark600,
      },
  status: {
    flexDirection: isNarrow ? 'column' : 'row',
    alignItems: 'center',
    gap: spacing.sm,
    marginBottom: spacing.md,
  },
  texts: { flexGrow: 1, flexShrink: 1, gap: spacing.sm },
  titles: isNarrow
    ? { gap: spacing.xs, alignItems: 'center', marginTop: spacing.lg, maxWidth: 450 }
    : { gap: spacing.xs },
  title: { ...fonts.titleLarge, textAlign: isNarrow ? 'center' : 'left' },
  subtitle: { ...fonts.default, color: colors.dark100, textAlign: isNarrow ? 'center' : 'left' },
  action: { width: '100%', marginTop: spacing.sm, alignItems: isNarrow ? 'stretch' : 'flex-end' },
}));
