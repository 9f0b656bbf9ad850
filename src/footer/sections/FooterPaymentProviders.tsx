/*
 * Shows the logos of the published payment providers in a centred row, a skeleton while the config
 * loads, and nothing when the list is empty.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { LegacyImage } from '@/ui/images';
import { useFooterConfig } from '../useFooterConfig';
import { Heading, LOGO_ASPECT_RATIO, LogoRow, Section, SectionSkeleton } from './blocks';

export function FooterPaymentProviders() {
  const { t } = useRazoruzuTranslation();
  const { data, isLoading } = useFooterConfig();
  // Without a number of logos the skeleton is one bar, 24 high like the logos that replace it.
  if (isLoading) return <SectionSkeleton />;
  if (!data.isPaymentProviders) return null;

  // A provider is published as a bare picture, without a name, so its address fills the alt text
  // and its position the key.
  return (
    <Section testID="footer-payment-providers-container">
      <Heading testID="footer-payment-providers-header">
        {t('vm_core:core:footer.paymentProviders.header')}
      </Heading>
      <LogoRow className="justify-center" testID="footer-payment-providers-list">
        {data.paymentProviders.map((logo, index) => (
          <LegacyImage
            key={index}
            src={logo}
            alt={`${logo} payment provider logo`}
            height={24}
            aspectRatio={LOGO_ASPECT_RATIO}
            testID={`footer-payment-provider-${index}`}
          />
        ))}
      </LogoRow>
    </Section>
  );
}
