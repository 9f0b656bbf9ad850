/*
 * Draws a level-two heading with an optional second text under it and an optional node beside
 * both. The two texts go through `TextWithLinks`, each with its own links, so a link meant for the
 * label has no effect on the title.
 */
import type { ComponentProps, ReactNode } from 'react';
import { Box } from '@/kit/ui';
import { TextWithLinks } from '../text';
import { createThemedStyles } from '../theme';

/**
 * Read off the component's own props, so the link props below keep to whatever `TextWithLinks`
 * accepts.
 */
type Links = ComponentProps<typeof TextWithLinks>['links'];

export interface SectionHeadingProps {
  /** Translation keys, which may have places for links. */
  title: string;
  label?: string;
  titleLinks?: Links;
  labelLinks?: Links;
  /** Stands beside the title, at the right edge. */
  addonRight?: ReactNode;
}

/** What a group of fields is about. */
export function SectionHeading({
  title,
  label,
  titleLinks,
  labelLinks,
  addonRight,
  isLarge = false,
}: SectionHeadingProps & { isLarge?: boolean }) {
  const styles = useStyles();
  return (
    <Box className="flex-row items-start gap-3">
      <Box className="flex-1 gap-1">
        <Box role="heading" aria-level={2}>
          <TextWithLinks
            text={title}
            links={titleLinks}
            textStyle={isLarge ? styles.largeTitle : styles.title}
          />
        </Box>
        {label && <TextWithLinks text={label} links={labelLinks} />}
      </Box>
      {addonRight}
    </Box>
  );
}

/**
 * In `largeTitle` the spread comes first, so that the scaled size and line height replace those of
 * `titleLarge`. At a `letterScale` of 1.5 they are 36 and 42.
 */
const useStyles = createThemedStyles(({ fonts, letterScale }) => ({
  title: { ...fonts.titleLarge, fontWeight: '700' },
  largeTitle: {
    ...fonts.titleLarge,
    fontSize: 24 * letterScale,
    lineHeight: 28 * letterScale,
    fontWeight: '700',
  },
}));
