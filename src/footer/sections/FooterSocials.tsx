/*
 * Shows the links to social media next to the adults-only notice, and offers the bare row of icons
 * for use elsewhere. Section and row each read the config through the same query, so the row needs
 * no props.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { Box } from '@/kit/ui';
import { LegacyImage } from '@/ui/images';
import { Link } from '@/ui/link';
import { useFooterConfig } from '../useFooterConfig';
import { Heading, LogoRow, Section, SectionSkeleton } from './blocks';
import { FooterAdultsOnly } from './FooterAdultsOnly';

export function FooterSocialsSection() {
  const { t } = useRazoruzuTranslation();
  const { data, isLoading } = useFooterConfig();
  if (isLoading) return <SectionSkeleton />;
  // Other sections vanish when their list is empty; here the notice must remain, because the
  // desktop footer shows it nowhere else.
  if (!data.isSocialLinks) return <FooterAdultsOnly />;

  return (
    <Box
      className="flex-row flex-wrap items-center justify-between gap-5"
      testID="footer-socials-section"
    >
      <Section>
        <Heading className="text-2xl" testID="footer-socials-section-header">
          {t('vm_core:core:footer.socialLinks.header')}
        </Heading>
        <FooterSocials />
      </Section>
      <FooterAdultsOnly />
    </Box>
  );
}

/**
 * Checks the flag itself, since it can be used without the section. It has no skeleton: while
 * loading, the defaults hold no links and it draws nothing.
 */
export function FooterSocials() {
  const { socials, isSocialLinks } = useFooterConfig().data;
  if (!isSocialLinks) return null;

  return (
    <LogoRow testID="footer-socials-container">
      {socials.map(({ url, icon }, index) => (
        <Link key={index} href={url} target="_blank" testID={`footer-social-link-${index}`}>
          <LegacyImage
            src={icon}
            alt="Social media icon"
            width={24}
            height={24}
            testID={`footer-social-${index}-icon`}
          />
        </Link>
      ))}
    </LogoRow>
  );
}
