/*
 * Draws the published groups of links as columns, and also offers the bare list of links for use
 * outside them. The section reads the config and passes each group's items down; the list knows
 * only its props. The skeleton is built from the same columns as the real content, so the layout
 * moves little when the links arrive.
 */
import type { ReactNode } from 'react';
import { cn } from '@/kit/styles';
import { Box } from '@/kit/ui';
import { LegacyImage } from '@/ui/images';
import { Link } from '@/ui/link';
import { SkeletonLoader } from '@/ui/skeleton';
import type { FooterLinkBase } from '../schemas';
import { useFooterConfig } from '../useFooterConfig';
import { Heading } from './blocks';

const COLUMNS = 'flex-row flex-wrap gap-[26px]';

export function FooterLinksSection() {
  const { data, isLoading } = useFooterConfig();
  if (isLoading) return <LinksSkeleton />;
  if (!data.isFooterLinks) return null;

  // Three or more columns spread over the full width; one or two stay side by side at the start
  // instead of being pushed to opposite edges.
  return (
    <Box
      className={cn(COLUMNS, data.footerLinks.length > 2 && 'justify-between')}
      testID="footer-links-section"
    >
      {data.footerLinks.map(({ title, items }, index) => (
        <Column key={title} testID={`footer-links-section-${index}`}>
          <Heading testID={`footer-links-section-header-${index}`}>{title}</Heading>
          <FooterLinks items={items} />
        </Column>
      ))}
    </Box>
  );
}

interface FooterLinksProps {
  items?: FooterLinkBase[];
  /** Called after the link has been followed. */
  onLinkPress?: () => void;
}

export function FooterLinks({ items, onLinkPress }: FooterLinksProps) {
  // Items left out and an empty list are treated alike, so no empty container takes up a gap.
  if (!items?.length) return null;
  // Only an address that ends in '.pdf' opens a new tab: '/rules.pdf' does, '/rules' stays in the
  // same one.
  return (
    <Box className="gap-3" testID="footer-links-container">
      {items.map(({ name, url, icon }, index) => (
        <Link
          key={name}
          name={name}
          href={url}
          target={url.endsWith('.pdf') ? '_blank' : '_self'}
          icon={icon ? <LinkIcon name={name} src={icon} /> : undefined}
          onPress={onLinkPress}
          testID={`footer-link-${index}`}
        />
      ))}
    </Box>
  );
}

function LinkIcon({ name, src }: { name: string; src: string }) {
  // Serves the test id alone: 'Terms of Use' gives 'footer-link-terms-of-use-icon'.
  const slug = name.toLowerCase().replace(/\s+/g, '-');
  return (
    <LegacyImage
      aria-hidden
      src={src}
      alt={`${name} icon`}
      width={22}
      height={22}
      testID={`footer-link-${slug}-icon`}
    />
  );
}

/**
 * Columns share a row evenly between 200 and 300 pixels, and wrap when the minimum no longer fits.
 * In a row of 1000, three would get (1000 − 52) / 3 = 316 each, are held at 300, and leave 100 for
 * `justify-between` to spread.
 */
function Column({ children, testID }: { children: ReactNode; testID?: string }) {
  return (
    <Box className="max-w-[300px] min-w-[200px] flex-1 gap-6" testID={testID}>
      {children}
    </Box>
  );
}

function LinksSkeleton() {
  return (
    <Box className={cn(COLUMNS, 'justify-between')}>
      {[0, 1, 2].map((column) => (
        <Column key={column}>
          <SkeletonLoader height={24} minWidth={100} className="self-start" />
          <Box className="gap-3">
            {[0, 1, 2].map((line) => (
              <SkeletonLoader key={line} height={17} minWidth={200} />
            ))}
          </Box>
        </Column>
      ))}
    </Box>
  );
}
