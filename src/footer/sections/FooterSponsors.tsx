/*
 * Shows the sponsors' logos under a heading, and offers the bare row for use elsewhere. The
 * section handles loading and the empty case before it draws the heading; the row repeats only the
 * empty check, so it can stand alone.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { LegacyImage } from '@/ui/images';
import { useFooterConfig } from '../useFooterConfig';
import { Heading, LOGO_ASPECT_RATIO, LogoRow, Section, SectionSkeleton } from './blocks';

export function FooterSponsorsSection() {
  const { t } = useRazoruzuTranslation();
  const { data, isLoading } = useFooterConfig();
  if (isLoading) return <SectionSkeleton logos={3} />;
  if (!data.isSponsors) return null;

  return (
    <Section testID="footer-sponsors-section">
      <Heading testID="footer-sponsors-section-header">
        {t('vm_core:core:footer.sponsors.header')}
      </Heading>
      <FooterSponsors style={{ justifyContent: 'center' }} />
    </Section>
  );
}

export function FooterSponsors({ style }: { style?: StyleProp<ViewStyle> }) {
  const { sponsors } = useFooterConfig().data;
  // Unlike the lists, `sponsors` itself may be null or missing, so the object is checked here
  // instead of the flag.
  if (!sponsors?.items.length) return null;

  // The published height sets both measures: 120 gives a width of about 213, the default 70 about
  // 124.
  return (
    <LogoRow style={style} testID="footer-sponsors-container">
      {sponsors.items.map((logo, index) => (
        <LegacyImage
          key={index}
          src={logo}
          alt={`${logo} sponsor logo`}
          width={sponsors.height * LOGO_ASPECT_RATIO}
          height={sponsors.height}
          testID={`footer-sponsor-${index}`}
        />
      ))}
    </LogoRow>
  );
}
