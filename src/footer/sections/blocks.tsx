// What the sections are made of.
import type { ReactNode } from 'react';
import { cn } from '@/kit/styles';
import { Box, type BoxProps, Text, type TextProps } from '@/kit/ui';
import { SkeletonLoader } from '@/ui/skeleton';

/**
 * Width over height: a logo 90 high takes 160 across.
 */
export const LOGO_ASPECT_RATIO = 16 / 9;

/**
 * The tag stands before the spread, so a caller can replace it. The class is taken out of the
 * props and merged, with the caller's last, as the socials need for their larger text.
 */
export function Heading({ className, ...text }: TextProps) {
  return <Text as="h2" {...text} className={cn('text-xl leading-6 font-semibold', className)} />;
}

/**
 * The caller's class adds to these instead of replacing them, as with `shrink` in the adults-only
 * notice.
 */
export function SmallPrint({ className, ...text }: TextProps) {
  return (
    <Text {...text} className={cn('text-center text-md leading-5 text-base-100', className)} />
  );
}

export function Section({ children, testID }: { children: ReactNode; testID?: string }) {
  return (
    <Box className="max-w-full items-center gap-4" testID={testID}>
      {children}
    </Box>
  );
}

/**
 * The full width leaves room for `justify-center` to act on. Other props pass through, which is
 * how the sponsors hand in a `style`.
 */
export function LogoRow({ className, ...box }: BoxProps) {
  return <Box {...box} className={cn('w-full flex-row flex-wrap gap-4', className)} />;
}

/** A heading over so many logos, or over one bar for a row of small ones. */
export function SectionSkeleton({ logos }: { logos?: number }) {
  // Zero logos counts as none given and yields the bar.
  return (
    <Section>
      <SkeletonLoader height={18} minWidth={80} />
      {logos ? (
        <LogoRow className="justify-center">
          {Array.from({ length: logos }, (_, index) => (
            <SkeletonLoader key={index} height={56} minWidth={48} />
          ))}
        </LogoRow>
      ) : (
        <SkeletonLoader height={24} minWidth={300} />
      )}
    </Section>
  );
}
