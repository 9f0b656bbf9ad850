/**
 * Holds English texts for e-mail confirmation results, consents, limit entry and message types,
 * which vm_common spreads into its flat object. Keys are whole strings with dots, not nested
 * paths. Confirmation results come in three groups, 200, 401 and noAnswer, with a header, content
 * and button text in each. Range errors name both limits, so {daily} and {monthly} must not be
 * swapped. In "At most {value, plural, …}" the # prints the number: 1 gives "At most 1 hour", 24
 * gives "At most 24 hours". The hour unit has no #, so it yields just the word. Other limit texts
 * live in limits.
 */
export const account = {
  'account.accountStatus.list.email.200.close': 'Go to my account',
  'account.accountStatus.list.email.200.content': 'Thank you! Your e-mail address is confirmed.',
  'account.accountStatus.list.email.200.contentHeader': 'E-mail address confirmed',
  'account.accountStatus.list.email.401.close': 'Go to the home page',
  'account.accountStatus.list.email.401.content':
    'The link may have expired or already been used. Log in and check whether your address is confirmed.',
  'account.accountStatus.list.email.401.contentHeader': 'We could not confirm your address',
  'account.accountStatus.list.email.noAnswer.close': 'Try again',
  'account.accountStatus.list.email.noAnswer.content':
    'We received no answer. Check your connection and try again.',
  'account.accountStatus.list.email.noAnswer.contentHeader': 'We could not confirm your address',
  'account.consents.submitErrorToastMessage': 'We could not save your consents. Try again later.',
  'account.limits.deposit.daily.label': 'Daily deposit limit',
  'account.limits.deposit.daily.outOfMonthlyRange':
    'With {monthly} PLN a month, at most {daily} PLN a day',
  'account.limits.deposit.daily.required': 'Enter a daily deposit limit',
  'account.limits.deposit.daily.tooHigh': 'Enter a lower amount',
  'account.limits.deposit.monthly.label': 'Monthly deposit limit',
  'account.limits.deposit.monthly.outOfDailyRange':
    'With {daily} PLN a day, at least {monthly} PLN a month',
  'account.limits.deposit.monthly.required': 'Enter a monthly deposit limit',
  'account.limits.deposit.monthly.tooHigh': 'Enter a lower amount',
  'account.limits.limitsLabel': 'Your limits',
  'account.limits.limitsValue': 'Decide how much you can deposit and how long you can play',
  'account.limits.session_time.daily.label': 'Daily playing-time limit',
  'account.limits.session_time.daily.outOfMonthlyRange':
    'With {monthly} h a month, at most {daily} h a day',
  'account.limits.session_time.daily.outOfRange':
    'At most {value, plural, one {# hour} other {# hours}}',
  'account.limits.session_time.daily.required': 'Enter a daily playing-time limit',
  'account.limits.session_time.monthly.label': 'Monthly playing-time limit',
  'account.limits.session_time.monthly.outOfDailyRange':
    'With {daily} h a day, at least {monthly} h a month',
  'account.limits.session_time.monthly.outOfRange':
    'At most {value, plural, one {# hour} other {# hours}}',
  'account.limits.session_time.monthly.required': 'Enter a monthly playing-time limit',
  'account.limits.session_time.unit.hour': '{count, plural, one {hour} other {hours}}',
  'account.messages.types.all': 'All',
  'account.messages.types.announcements': 'Announcements',
  'account.messages.types.information': 'Information',
  'account.messages.types.popups': 'Notices',
  'account.messages.types.regulations': 'Regulations',
  'account.messages.types.reminders': 'Reminders',
  'account.messages.types.standard': 'General',
  'account.messages.types.warnings': 'Warnings',
};
