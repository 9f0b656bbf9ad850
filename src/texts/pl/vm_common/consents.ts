/**
 * Supplies Polish texts for choosing how the user may be contacted, once for marketing and once
 * for research. The channel labels are in the instrumental case because they answer the "how"
 * question of their section's subtitle, so a new channel label needs the same case. The two groups
 * differ: marketing offers telephone calls, research offers notifications in the app.
 */
export const consents = {
  'registrationForm.allowMarketing.emailsPlaceholder': 'E-mailem',
  'registrationForm.allowMarketing.selectAllPlaceholder': 'Zaznacz wszystkie',
  'registrationForm.allowMarketing.telephoneCallsPlaceholder': 'Telefonicznie',
  'registrationForm.allowMarketing.textMessagesPlaceholder': 'SMS-em',
  'registrationForm.allowResearch.accountNotificationsPlaceholder': 'Powiadomieniem w aplikacji',
  'registrationForm.allowResearch.emailsPlaceholder': 'E-mailem',
  'registrationForm.allowResearch.selectAllPlaceholder': 'Zaznacz wszystkie',
  'registrationForm.allowResearch.textMessagesPlaceholder': 'SMS-em',
  'registrationForm.marketingPrivacyNote.links.privacyPolicy': 'polityce prywatności',
  'registrationForm.marketingPrivacyNote.links.termsAndConditions': 'regulaminie',
  'registrationForm.marketingPrivacyNote.mainText':
    'Zgody są dobrowolne i możesz je wycofać w każdej chwili. Więcej przeczytasz w |ANCHOR:0| i |ANCHOR:1|.',
  'registrationForm.researchPrivacyNote.links.informationClause': 'klauzuli informacyjnej',
  'registrationForm.researchPrivacyNote.mainText':
    'Zgody są dobrowolne i możesz je wycofać w każdej chwili. Więcej przeczytasz w |ANCHOR:0|.',
  'registrationForm.tabs.income.sections.marketing.subtitle':
    'Jak chcesz dostawać od nas informacje o ofertach i promocjach?',
  'registrationForm.tabs.income.sections.marketing.title': 'Oferty i promocje',
  'registrationForm.tabs.research.sections.consents.subtitle': 'Jak możemy pytać Cię o zdanie?',
  'registrationForm.tabs.research.sections.consents.title': 'Badania i ankiety',
};
