/*
 * Renders translated section headings in capitals, smaller on phones than on wider layouts.
 * `PrematchTitle` wraps `SectionTitle` in the side padding of a row, while `SectionTitle` alone
 * leaves the spacing to its surroundings.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { cn } from '@/kit/styles';
import { Text } from '@/kit/ui';
import { PrematchWrapper } from './PrematchWrapper';

/** `title` is a translation key. */
export function PrematchTitle({ title }: { title: string }) {
  return (
    <PrematchWrapper className="pt-2">
      <SectionTitle title={title} />
    </PrematchWrapper>
  );
}

/**
 * Takes a translation key as well, and resolves it here.
 */
export function SectionTitle({ title }: { title: string }) {
  const { t } = useRazoruzuTranslation();
  const size = useResponsiveView(BreakpointsQuery.isMobile) ? 'text-sm' : 'text-md';
  return (
    <Text as="h2" className={cn(size, 'leading-5.5 font-semibold text-base-100 uppercase')}>
      {t(title)}
    </Text>
  );
}
