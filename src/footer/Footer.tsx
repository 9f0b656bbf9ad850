/*
 * Lays out the bottom of a page in one of two forms, chosen by the width of the screen. Both forms
 * only order the sections and give them room: a section that shows published content reads the
 * footer config itself and decides what to draw. The short form exists on phones alone, as the
 * desktop form does not look at `isShortFooter`.
 */
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { Box } from '@/kit/ui';
import { FooterAdultsOnly } from './sections/FooterAdultsOnly';
import { FooterHonoursSection } from './sections/FooterHonours';
import { FooterLinksSection } from './sections/FooterLinks';
import { FooterPaymentProviders } from './sections/FooterPaymentProviders';
import { FooterRights } from './sections/FooterRights';
import { FooterSocialsSection } from './sections/FooterSocials';
import { FooterSponsorsSection } from './sections/FooterSponsors';
import { useFooterConfig } from './useFooterConfig';

export function Footer() {
  return useResponsiveView(BreakpointsQuery.isMobile) ? <FooterMobile /> : <FooterDesktop />;
}

/** Without links: a phone has them in the drawer. The room at its end is for the slip's banner. */
function FooterMobile() {
  // The config is complete even before the document arrives, with `isShortFooter` false, so a
  // phone starts with the full form and its skeletons.
  const { isShortFooter } = useFooterConfig().data;
  if (isShortFooter) {
    return (
      <Box as="footer" className="px-4 pt-6 pb-16" testID="footer">
        <FooterAdultsOnly isShortFooter />
      </Box>
    );
  }
  return (
    <Box as="footer" className="w-full gap-12 bg-black px-4 pt-8 pb-16" testID="footer">
      <FooterAdultsOnly />
      <FooterSponsorsSection />
      <FooterHonoursSection />
      <FooterPaymentProviders />
      <FooterRights />
    </Box>
  );
}

/**
 * The adults-only notice is not listed here because the socials section draws it, with or without
 * social links.
 */
function FooterDesktop() {
  return (
    <Box as="footer" className="w-full items-center bg-black" testID="footer">
      <Box className="w-full max-w-[1440px] gap-12 px-8 pt-10 pb-16">
        <FooterLinksSection />
        <FooterSocialsSection />
        <Box className="flex-row flex-wrap items-start justify-evenly gap-8">
          <FooterSponsorsSection />
          <FooterHonoursSection />
          <FooterPaymentProviders />
        </Box>
        <FooterRights />
      </Box>
    </Box>
  );
}
