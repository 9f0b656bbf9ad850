export const account = {
  'account.accountStatus.list.email.200.close': 'Go to my account',
  'account.accountStatus.list.email.200.content': 'Thank you! Your e-mail address is confirmed.',
  'account.accountStatus.list.email.200.contentHeader': 'E-mail address confirmed',
  'account.accountStatus.list.email.401.close': 'Home page',
  'account.accountStatus.list.email.401.content':
    'The link has expired or has already been used. Log in and check whether your address is confirmed already.',
  'account.accountStatus.list.email.401.contentHeader': 'We could not confirm your address',
  'account.balance.enterAmount': 'Enter an amount',
  'account.bonuses.toast.freebetError': 'We could not load your free bets. Please try again later.',
  'account.consents.submitErrorToastMessage':
    'We could not save your consents. Please try again later.',
  'account.limits.deposit.daily.label': 'Daily deposit limit',
  'account.limits.deposit.daily.outOfMonthlyRange':
    'The daily limit can be at most 1/30 of the monthly one',
  'account.limits.deposit.daily.required': 'Enter a daily deposit limit',
  'account.limits.deposit.daily.tooHigh': 'This amount is too high',
  'account.limits.deposit.monthly.label': 'Monthly deposit limit',
  'account.limits.deposit.monthly.outOfDailyRange':
    'The monthly limit must be at least 30 daily ones',
  'account.limits.deposit.monthly.required': 'Enter a monthly deposit limit',
  'account.limits.deposit.monthly.tooHigh': 'This amount is too high',
  'account.limits.limitsLabel': 'Your limits',
  'account.limits.limitsValue': 'Decide how much you can deposit and how long you can play',
  'account.limits.session_time.daily.label': 'Daily playing-time limit',
  'account.limits.session_time.daily.outOfMonthlyRange':
    'The daily limit can be at most 1/30 of the monthly one',
  'account.limits.session_time.daily.outOfRange': 'A day has {value} hours',
  'account.limits.session_time.daily.required': 'Enter a daily playing-time limit',
  'account.limits.session_time.monthly.label': 'Monthly playing-time limit',
  'account.limits.session_time.monthly.outOfDailyRange':
    'The monthly limit must be at least 30 daily ones',
  'account.limits.session_time.monthly.outOfRange': 'A month has at most {value} hours',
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
