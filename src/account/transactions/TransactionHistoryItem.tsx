/*
 * Draws one row of the history, with the date and type on the left and the status and signed
 * amount on the right. The record's amount says nothing about direction, so describeType derives
 * both the sign and the text from the transaction type. The status picks its colour here and its
 * text through getStatusKey.
 */
import { memo } from 'react';
import { Text, View } from 'react-native';
import { DATE_FORMATS, getCurrencyFormat, useDateFormats } from '@/app/format';
import { useRazoruzuTranslation } from '@/app/i18n';
import { Colors, createThemedStyles } from '@/ui/theme';
import { describeType, getStatusKey, type StatusCode, type Transaction } from './transaction';

const { confirmation3, dangerousText } = Colors.status;

/**
 * The Record type demands a colour for each status, so one added to the enum fails the type check
 * until it has a colour here.
 */
const STATUS_COLORS: Record<StatusCode, string> = {
  SUCCESS: confirmation3,
  PENDING: Colors.brandYellow,
  IN_PROGRESS: Colors.brandYellow,
  DECLINED: dangerousText,
  ERROR: dangerousText,
  FAILED: dangerousText,
};

/**
 * The list spreads a transaction into props that are all plain strings and numbers. memo therefore
 * skips a row whose values are unchanged, even when a refetch has made a new object.
 */
export const TransactionHistoryItem = memo(function TransactionHistoryItem(props: Transaction) {
  const { transactionId, regDate, amount, currencyCode, statusCode, transactionType } = props;
  const { t } = useRazoruzuTranslation();
  const { getFormattedDate } = useDateFormats();
  const styles = useStyles();
  // BET_PLACED gives "-", which is put before the formatted amount. An unknown type gives an empty
  // sign, so its amount stands bare.
  const { sign, textKey } = describeType(transactionType);

  return (
    <View style={styles.row} testID={`transaction-list-item-${transactionId}`}>
      <View style={styles.left}>
        <Text style={styles.date} testID="transaction-date">
          {getFormattedDate(regDate, DATE_FORMATS.FORMAT_DAY_MONTH_YEAR_HH_MM)}
        </Text>
        <Text style={styles.type} testID="transaction-type">
          {t(textKey)}
        </Text>
      </View>
      <View style={styles.right}>
        <Text
          style={[styles.status, { color: STATUS_COLORS[statusCode] }]}
          testID="transaction-status"
        >
          {t(getStatusKey(statusCode))}
        </Text>
        <Text style={styles.amount} testID="transaction-amount">
          {`${sign}${getCurrencyFormat(amount)} `}
          <Text style={styles.currency} testID="transaction-currency">
            {currencyCode}
          </Text>
        </Text>
      </View>
    </View>
  );
});

/**
 * Only the left column may shrink, so a long type wraps instead of pushing the amount out of the
 * row. The currency is nested in the amount's text, inherits its font and changes just the weight
 * and colour.
 */
const useStyles = createThemedStyles(({ colors, fonts, spacing }) => ({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: spacing.md,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors.divider1,
  },
  left: { flexShrink: 1, gap: spacing.xs },
  right: { alignItems: 'flex-end', gap: spacing.xs },
  date: { ...fonts.bodyMedium, color: colors.dark100 },
  type: { ...fonts.default },
  status: { ...fonts.bodyMedium },
  amount: { ...fonts.default, fontWeight: '700' },
  currency: { fontWeight: '400', color: colors.dark100 },
}));
