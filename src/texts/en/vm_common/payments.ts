export const payments = {
  'account.alerts.withdrawTurnover':
    'Before you withdraw money, place bets worth another {value} {currency}.',
  'account.balance.changePayment': 'Change',
  'account.balance.deposit.confirm_blik.subtitle': 'Open your banking app and approve the payment.',
  'account.balance.deposit.confirm_blik.title': 'Confirm the deposit in your banking app',
  'account.balance.deposit.error.subtitle':
    'If your bank has taken the money, we will add it to your balance as soon as we receive a confirmation. Check your balance before you pay again.',
  'account.balance.deposit.error.title': 'Deposit not confirmed',
  'account.balance.deposit.loadingFailed': 'We could not load the payment methods',
  'account.balance.deposit.pending.subtitle': 'This usually takes less than a minute.',
  'account.balance.deposit.pending.title': 'Waiting for your deposit',
  'account.balance.deposit.refused.subtitle':
    'Your balance has not changed. Try again or choose another payment method.',
  'account.balance.deposit.refused.title': 'Deposit declined',
  'account.balance.deposit.success.action': 'Start playing',
  'account.balance.deposit.success.subtitle': 'We have added the money to your balance.',
  'account.balance.deposit.success.title': 'Deposit received',
  'account.balance.deposit.validation.min': 'The minimum deposit is {min} {currency}',
  'account.balance.paymentMethod': 'Payment method',
  'account.balance.withdraw.error.subtitle':
    'Check your balance and transaction history before you try again.',
  'account.balance.withdraw.error.title': 'Withdrawal not confirmed',
  'account.balance.withdraw.infoMessage.accountInCheck':
    'We are checking your account number. Once that is done, you can withdraw money to it.',
  'account.balance.withdraw.infoMessage.noAccount':
    'Add the bank account to which we should pay your money.',
  'account.balance.withdraw.infoMessage.unconfirmedAccount':
    'Confirm your account with a transfer, and then you can withdraw money to it.',
  'account.balance.withdraw.infoMessage.unverifiedUser.links.addOtherSide':
    'add the other side of your identity card',
  'account.balance.withdraw.infoMessage.unverifiedUser.links.goToAccountSetup':
    'finish verifying your account',
  'account.balance.withdraw.infoMessage.unverifiedUser.snackbar': 'To withdraw money, |ANCHOR:0|.',
  'account.balance.withdraw.infoMessage.userInCheck':
    'You can withdraw money once we have verified your account.',
  'account.balance.withdraw.infoMessage.verifiedUser': 'We only pay out to your own bank account.',
  'account.balance.withdraw.loadingFailed': 'We could not load your withdrawal details',
  'account.balance.withdraw.pending.subtitle': 'This will only take a moment.',
  'account.balance.withdraw.pending.title': 'Sending your withdrawal',
  'account.balance.withdraw.refused.subtitle': 'Your main balance has not changed.',
  'account.balance.withdraw.refused.title': 'Withdrawal declined',
  'account.balance.withdraw.success.action': 'Go to the home page',
  'account.balance.withdraw.success.subtitle': 'The money is on its way to your bank account.',
  'account.balance.withdraw.success.title': 'Withdrawal sent',
  'account.balance.withdraw.validation.minMax':
    'Minimum: {min} {currency}. Available: {max} {currency}',
  'account.balance.withdraw.withdrawMethod.AddAccountNumber': 'Add your account number',
  'account.balance.withdraw.withdrawMethod.bankAccountLabel': 'Withdrawal account',
  'account.limits.deposit.snackbarAction.changeLimits': 'Change limits',
  'account.limits.deposit.snackbarAction.setLimits': 'Set limits',
  'account.limits.deposit.snackbarMessages.dailyReached':
    'This deposit exceeds your daily limit. The limit resets tomorrow at 00:00. |ANCHOR:0|',
  'account.limits.deposit.snackbarMessages.monthlyReached':
    'This deposit exceeds your monthly limit. The limit resets on {date} at 00:00. |ANCHOR:0|',
  'account.limits.deposit.snackbarMessages.noLimits':
    'Set your limits before you deposit money. |ANCHOR:0|',
  'account.limits.deposit.snackbarMessages.restriction':
    'Deposits to your account are blocked. To learn why, |ANCHOR:0|.',
  'account.limits.deposit.snackbarMessages.restrictionAlone':
    'Deposits to your account are blocked.',
  'account.limits.deposit.snackbarMessages.trialExpiredAccount':
    'Your account’s trial period is over. Confirm your identity to deposit money.',
  'blik.code': 'BLIK code',
  'blik.customTerms': 'I accept {provider}’s |ANCHOR:0| and have read its |ANCHOR:1|.',
  'blik.links.privacyClause': 'privacy notice',
  'blik.links.terms': 'terms',
  'blik.wrongCode': 'Wrong BLIK code. Generate a new one.',
  'withdrawals.warningModal.bonus':
    'A withdrawal cancels your active bonus. Do you really want to withdraw {amount}\u00a0{currency}?',
  'withdrawals.warningModal.freebet':
    'A withdrawal cancels your active free bet. Do you really want to withdraw {amount}\u00a0{currency}?',
  'withdrawals.warningModal.freebetAndBonus':
    'A withdrawal cancels your active bonus and free bet. Do you really want to withdraw {amount}\u00a0{currency}?',
  'withdrawals.warningModal.keep': 'Do not withdraw',
  'withdrawals.warningModal.title': 'Withdraw despite active bonuses?',
};
