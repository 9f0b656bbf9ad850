/**
 * Holds English texts for changing limits, taking a break, self-exclusion and closing an account,
 * merged into vm_common. In the logout countdown =0 beats the plural categories: 0 gives "Logging
 * you out…", 1 gives "1 second", 5 gives "5 seconds"; without it, 0 would read "0 seconds".
 * Amounts passed as {value}, {newValue} or {max} must bring their own unit, as these sentences
 * name none. Lengths such as 24 hours and 3 or 6 months are repeated in several texts, so change
 * them together. The descriptionPart keys are sorted by name, with Three before Two.
 */
export const limits = {
  'account.accountSettings.closeAccountLabel': 'Close your account',
  'account.accountSettings.closeAccountValue': 'Stop playing for good',
  'account.accountSettings.selfExclusionLabel': 'Self-exclusion',
  'account.accountSettings.selfExclusionValue': 'Block your account for 3 or 6 months',
  'account.accountSettings.timeoutLabel': 'Time-out',
  'account.accountSettings.timeoutValue': 'Take a 24-hour break from playing',
  'account.accountSettings.verificationError':
    'We could not confirm this. Check your password and your internet connection.',
  'account.closeAccount.closeAccountButtonLabel': 'Close account',
  'account.closeAccount.closeAccountLabel': 'Close your account',
  'account.closeAccount.closeAccountValue':
    'Before you close your account, withdraw your money and wait until your bets are settled.',
  'account.closeAccount.dialog.confirmationContent':
    '{counter, plural, =0 {Logging you out…} one {We will log you out in {counter} second.} other {We will log you out in {counter} seconds.}}',
  'account.closeAccount.dialog.confirmationTitle': 'Done',
  'account.closeAccount.dialog.content': 'Enter your password to close your account.',
  'account.closeAccount.dialog.placeholder': 'Password',
  'account.closeAccount.dialog.title': 'Close your account?',
  'account.closeAccount.informationDialog.descriptionPartOne': 'take a 24-hour break',
  'account.closeAccount.informationDialog.descriptionPartThree':
    'set limits for deposits and playing time',
  'account.closeAccount.informationDialog.descriptionPartTwo':
    'block your account for 3 or 6 months',
  'account.closeAccount.informationDialog.footerText': 'Any questions?',
  'account.closeAccount.informationDialog.footerTextUnderline': 'Chat with us.',
  'account.closeAccount.informationDialog.otherOptions': 'Other options',
  'account.closeAccount.informationDialog.title': 'Instead of closing your account you can:',
  'account.closeAccount.otherOptions': 'See other options',
  'account.closeAccount.periodLabel': 'Duration',
  'account.closeAccount.periodValue': 'Permanent',
  'account.closeAccount.reason': 'Why are you closing your account?',
  'account.closeAccount.reasonValue': 'Reason (optional)',
  'account.closeAccount.warning': 'You cannot log in to a closed account again.',
  'account.limits.cancelLimitsButtonLabel': 'Cancel',
  'account.limits.changedMeanwhile': 'The limit has changed. Now: {value}',
  'account.limits.defaultLimitsButtonLabel': 'Restore defaults',
  'account.limits.deposit.daily.delayedValue':
    'Now {value}. From {day} at {time} the new limit is {newValue}.',
  'account.limits.deposit.monthly.delayedValue':
    'Now {value}. From {day} at {time} the new limit is {newValue}.',
  'account.limits.editLimitsButtonLabel': 'Change limits',
  'account.limits.loadingFailed': 'We could not load your limits',
  'account.limits.refused': '{name}: we could not save this value.',
  'account.limits.saveLimitsButtonLabel': 'Save',
  'account.limits.session_time.daily.delayedValue':
    'Now {value}. From {day} at {time} the new limit is {newValue}.',
  'account.limits.session_time.monthly.delayedValue':
    'Now {value}. From {day} at {time} the new limit is {newValue}.',
  'account.limits.session_time.unit.minute': '{count, plural, one {minute} other {minutes}}',
  'account.limits.submitErrorToastMessage':
    'We could not save all your changes. Check your limits as they are now.',
  'account.limits.submitSuccessToastMessage': 'Your limits have been saved.',
  'account.limits.waiting': 'Now {value}. A higher limit will apply later.',
  'account.selfExclusion.dialog.content': 'Enter your password to block your account.',
  'account.selfExclusion.dialog.title': 'Block your account?',
  'account.selfExclusion.exclusionTime': 'Your account will be blocked until',
  'account.selfExclusion.period': 'Duration',
  'account.selfExclusion.saveChangesButtonLabel': 'Block my account for {duration}',
  'account.selfExclusion.selfExclusionLabel': 'Self-exclusion',
  'account.selfExclusion.selfExclusionPeriodRadio.SIX_MONTHS': '6 months',
  'account.selfExclusion.selfExclusionPeriodRadio.THREE_MONTHS': '3 months',
  'account.selfExclusion.selfExclusionValue':
    'If playing is no longer fun, keep yourself out of your account for longer.',
  'account.selfExclusion.warning':
    'During this time you cannot log in or play. You cannot undo the block.',
  'account.timeout.dialog.password': 'Enter your password to start the break.',
  'account.timeout.dialog.title': 'Start the break?',
  'account.timeout.periodLabel': 'Duration',
  'account.timeout.periodValue': '24 hours',
  'account.timeout.timeoutButtonLabel': 'Start the break',
  'account.timeout.timeoutLabel': 'Time-out',
  'account.timeout.timeoutTime': 'The break will last until',
  'account.timeout.timeoutValue': 'Take a rest from betting for 24 hours.',
  'account.timeout.warning':
    'During the break you cannot log in or play. You cannot shorten the break.',
  'kpx.profile.limits.errors.valueHigherThanAvailableMaxValueForLimit.dailyMaxDeposit':
    'The daily deposit limit can be at most {max}.',
  'kpx.profile.limits.errors.valueHigherThanAvailableMaxValueForLimit.dailySessionTimeLimit':
    'The daily playing-time limit can be at most {max}.',
  'kpx.profile.limits.errors.valueHigherThanAvailableMaxValueForLimit.monthlyMaxDeposit':
    'The monthly deposit limit can be at most {max}.',
  'kpx.profile.limits.errors.valueHigherThanAvailableMaxValueForLimit.monthlySessionTimeLimit':
    'The monthly playing-time limit can be at most {max}.',
};
