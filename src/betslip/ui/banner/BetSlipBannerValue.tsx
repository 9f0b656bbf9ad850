import { useRazoruzuTranslation } from '@/app/i18n';
import { cn } from '@/kit/styles';
import { Box, FittingText, Text } from '@/kit/ui';
import { Amount, FormattedOdds } from '@/ui/amount';
import { Colors } from '@/ui/theme';

/** From here on, two amounts and the odds share a narrow phone only in small print. */
const LONG_AMOUNT = 1000;

interface Props {
  /** A translation key. */
  title: string;
  value: number;
  /** Money, not odds. */
  amount?: boolean;
  amountHighlight?: boolean;
  isError?: boolean;
  /** Of the row's width. By their texts, one that shrinks would lose its room to its neighbours. */
  share: number;
  testID: string;
}

export function BetSlipBannerValue(props: Props) {
  const { title, value, amount, amountHighlight, isError, share, testID } = props;
  const { t } = useRazoruzuTranslation();
  const isAbsent = isError || !value;

  return (
    <Box className="gap-0.5" style={{ flex: share }} testID={testID}>
      <FittingText
        className="text-sm text-muted-foreground"
        style={isAbsent && { color: Colors.status.warning2 }}
      >
        {t(title)}
      </FittingText>
      {isAbsent ? (
        <Text className="font-bold" testID="errorSign">
          -
        </Text>
      ) : (
        <FittingText
          className={cn(
            'font-bold',
            amount && value >= LONG_AMOUNT && 'text-md',
            amountHighlight && 'text-primary',
          )}
        >
          {amount ? <Amount value={value} /> : <FormattedOdds value={value} />}
        </FittingText>
      )}
    </Box>
  );
}
