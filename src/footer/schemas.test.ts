/*
 * Checks the two readers of the footer document against each other. The strict schema completes
 * what is left out but refuses a document with one wrong part; the reader by part takes the same
 * document and loses only that part.
 */
import { FooterConfigByPart, FooterConfigSchema } from './schemas';

test.each([
  [{}, { footerLinks: [], isShortFooter: false, isSponsors: false, isHonours: false }],
  [{ sponsors: null, isSponsors: true }, { isSponsors: false }],
  [{ sponsors: {} }, { sponsors: { height: 70, items: [] }, isSponsors: false }],
  [
    { sponsors: { height: '120', items: ['/a.svg'] } },
    { sponsors: { height: 120 }, isSponsors: true },
  ],
  [{ footerLinks: [{ title: 'Pomoc', items: [] }] }, { isFooterLinks: true }],
])('%j is completed', (published, config) => {
  // Only the listed fields are compared, so each row names just what it is about.
  expect(FooterConfigSchema.parse(published)).toMatchObject(config);
});

test.each([
  { isShortFooter: 'true' },
  { socials: null },
  { sponsors: { height: 'tall' } },
  { footerLinks: [{ title: 'Pomoc', items: [{ name: 'Kontakt', url: '/', icon: null }] }] },
])('%j is refused whole, or costs only itself', (published) => {
  expect(FooterConfigSchema.safeParse(published).success).toBe(false);
  const honours = [{ icon: '/a.svg', label: 'A' }];
  // The sound `honours` added to each odd document must come through.
  expect(FooterConfigByPart.parse({ honours, ...published })).toMatchObject({
    honours,
    isHonours: true,
    isSocialLinks: false,
  });
});
