export { Footer } from './Footer';
export { FooterWithLayoutTransition } from './FooterWithLayoutTransition';
export type { FooterLinkGroup } from './schemas';
export { ScrollViewWithFooter } from './ScrollViewWithFooter';
export { FooterLinks } from './sections/FooterLinks';
export { FooterSocials } from './sections/FooterSocials';
export { FooterSponsors } from './sections/FooterSponsors';
export { useFooterConfig } from './useFooterConfig';
