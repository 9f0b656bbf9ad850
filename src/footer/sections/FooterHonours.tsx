/*
 * Shows the published honours as a centred row of captioned pictures. Loading is checked before
 * the flag, because the defaults that stand in meanwhile have no honours and would hide the
 * skeleton.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { Box, Text } from '@/kit/ui';
import { LegacyImage } from '@/ui/images';
import type { FooterHonourItem } from '../schemas';
import { useFooterConfig } from '../useFooterConfig';
import { Heading, LOGO_ASPECT_RATIO, LogoRow, Section, SectionSkeleton } from './blocks';

export function FooterHonoursSection() {
  const { t } = useRazoruzuTranslation();
  const { data, isLoading } = useFooterConfig();
  if (isLoading) return <SectionSkeleton logos={2} />;
  if (!data.isHonours) return null;

  // Nothing in the schema makes icons or labels unique, so the position serves as the key.
  return (
    <Section testID="footer-honours-section">
      <Heading testID="footer-honours-section-header">
        {t('vm_core:core:footer.honours.header')}
      </Heading>
      <LogoRow className="justify-center">
        {data.honours.map((honour, index) => (
          <FooterHonour key={index} {...honour} />
        ))}
      </LogoRow>
    </Section>
  );
}

/**
 * The picture is hidden from screen readers because the label is written out below it. A height of
 * 70 at 16:9 comes to a width of about 124.
 */
function FooterHonour({ icon, label }: FooterHonourItem) {
  return (
    <Box className="max-w-full items-center gap-2">
      <LegacyImage
        aria-hidden
        src={icon}
        alt={label}
        height={70}
        aspectRatio={LOGO_ASPECT_RATIO}
        testID="footer-honour"
      />
      <Text className="text-center text-md font-semibold">{label}</Text>
    </Box>
  );
}
