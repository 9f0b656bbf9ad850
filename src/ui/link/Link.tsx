import { useLinkTo } from '@react-navigation/native';
import type { ReactElement, ReactNode } from 'react';
import { Text as InlineText } from 'react-native';
import { captureException } from '@/kit/reporting';
import { cn } from '@/kit/styles';
import { Box, getHitSlop, mapNativeProps, Text, type NativeProps, type PressEvent } from '@/kit/ui';
import { openAddress } from '@/platform/links';
import { Pressable } from '../primitives';
import { getLinkTarget } from './getLinkTarget';

/** For one line of text. */
const HIT_SLOP = getHitSlop({ height: 22 });

interface LinkProps extends NativeProps {
  href: string;
  /** "_blank" leaves the app. */
  target?: string;
  /** Runs inside the surrounding text and takes its looks. */
  inline?: boolean;
  name?: string;
  icon?: ReactElement;
  className?: string;
  onPress?: () => void;
  children?: ReactNode;
}

export function Link({
  href,
  target,
  inline,
  name,
  icon,
  className,
  onPress,
  children,
  ...props
}: LinkProps) {
  const linkTo = useLinkTo();

  async function open() {
    const destination = getLinkTarget(href, target);
    if (destination.type === 'external') await openAddress(destination.url);
    else linkTo(destination.path);
  }

  function follow(event?: PressEvent) {
    // A link in a checkbox's label must not tick the checkbox.
    event?.stopPropagation();
    open().catch((error: unknown) => captureException(error, { tags: { type: '[link]' } }));
    onPress?.();
  }

  const shared = {
    ...mapNativeProps({ accessibilityLabel: name, accessibilityRole: 'link', ...props }),
    className,
    onPress: follow,
  };
  const labelClasses = cn('text-lg leading-5.5 text-muted-foreground', className);
  const label = name ? <Text className={labelClasses}>{name}</Text> : null;

  if (inline) {
    return (
      <InlineText {...shared}>
        {children ?? label}
        {!children && icon}
      </InlineText>
    );
  }
  // React Native throws for bare words outside a `Text`.
  const content =
    typeof children === 'string' ? <Text className={labelClasses}>{children}</Text> : children;
  return (
    <Pressable {...shared} hitSlop={HIT_SLOP}>
      {content ?? (
        <Box className="flex-row items-center gap-1">
          {label}
          {icon}
        </Box>
      )}
    </Pressable>
  );
}
