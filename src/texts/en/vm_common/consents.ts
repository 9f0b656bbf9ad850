/**
 * Holds the English consent texts that vm_common merges in, split into marketing and research. The
 * two groups offer different channels: phone calls appear just under marketing and in-app
 * notifications just under research, so one list of channels cannot serve both. Link captions are
 * kept outside the sentences, which mark the link positions with |ANCHOR:0| and |ANCHOR:1|. The
 * marketing note has two positions and the research note one; a rewording may move a marker but
 * must keep its number.
 */
export const consents = {
  'registrationForm.allowMarketing.emailsPlaceholder': 'By e-mail',
  'registrationForm.allowMarketing.selectAllPlaceholder': 'Select all',
  'registrationForm.allowMarketing.telephoneCallsPlaceholder': 'By phone',
  'registrationForm.allowMarketing.textMessagesPlaceholder': 'By text message',
  'registrationForm.allowResearch.accountNotificationsPlaceholder': 'By in-app notification',
  'registrationForm.allowResearch.emailsPlaceholder': 'By e-mail',
  'registrationForm.allowResearch.selectAllPlaceholder': 'Select all',
  'registrationForm.allowResearch.textMessagesPlaceholder': 'By text message',
  'registrationForm.marketingPrivacyNote.links.privacyPolicy': 'privacy policy',
  'registrationForm.marketingPrivacyNote.links.termsAndConditions': 'terms and conditions',
  'registrationForm.marketingPrivacyNote.mainText':
    'These consents are optional and you can withdraw them at any time. Read more in our |ANCHOR:0| and |ANCHOR:1|.',
  'registrationForm.researchPrivacyNote.links.informationClause': 'privacy notice',
  'registrationForm.researchPrivacyNote.mainText':
    'These consents are optional and you can withdraw them at any time. Read more in our |ANCHOR:0|.',
  'registrationForm.tabs.income.sections.marketing.subtitle':
    'How would you like to hear about offers and promotions?',
  'registrationForm.tabs.income.sections.marketing.title': 'Offers and promotions',
  'registrationForm.tabs.research.sections.consents.subtitle': 'How may we ask for your opinion?',
  'registrationForm.tabs.research.sections.consents.title': 'Research and surveys',
};
