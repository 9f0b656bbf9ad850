// The sections that the operator fills through the footer's document.
import { useRazoruzuTranslation } from '@/app/i18n';
import {
  type FooterLinkGroup,
  FooterLinks,
  FooterSocials,
  FooterSponsors,
  useFooterConfig,
} from '@/footer';
import { DrawerSection, DrawerSectionSkeleton } from './DrawerSection';

interface DrawerLinkSectionProps {
  section?: FooterLinkGroup;
  isLoading?: boolean;
  onLinkPress: () => void;
}

/**
 * Loading is checked first, since a section that has not arrived would otherwise count as empty
 * and draw nothing. Its title is not known yet, so the skeleton gets no id and is drawn expanded.
 */
export function DrawerLinkSection({ section, isLoading, onLinkPress }: DrawerLinkSectionProps) {
  if (isLoading) return <DrawerSectionSkeleton />;
  if (!section?.items.length) return null;

  // A title "Help" gives "Help-section". As the key too, it remounts the section when the title
  // changes, so the flag stored for the new title is read.
  const id = `${section.title}-section`;
  return (
    <DrawerSection key={id} id={id} title={section.title} withPadding>
      <FooterLinks items={section.items} onLinkPress={onLinkPress} />
    </DrawerSection>
  );
}

/**
 * Shared by the skeleton and the section, so both follow the same stored flag.
 */
const SOCIAL_SECTION = 'social-section';

export function DrawerSocialSection() {
  const { t } = useRazoruzuTranslation();
  const { data, isLoading } = useFooterConfig();
  if (isLoading) return <DrawerSectionSkeleton id={SOCIAL_SECTION} />;
  if (!data.isSocialLinks) return null;

  return (
    <DrawerSection
      id={SOCIAL_SECTION}
      title={t('vm_core:core:footer.socialLinks.header')}
      withPadding
    >
      <FooterSocials />
    </DrawerSection>
  );
}

/**
 * Without an id this section cannot be collapsed, and it draws no skeleton while loading.
 */
export function DrawerSponsorsSection() {
  const { t } = useRazoruzuTranslation();
  if (!useFooterConfig().data.isSponsors) return null;

  return (
    <DrawerSection title={t('vm_core:core:footer.sponsors.header')} withPadding>
      <FooterSponsors />
    </DrawerSection>
  );
}
