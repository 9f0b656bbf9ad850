/*
 * Draws one amount of a card in one of three looks, or nothing for null; a zero is still shown.
 */
import { Amount } from '@/ui/amount';
import { useCardText } from '../useCardText';

interface Props {
  /** Null renders nothing: a missing figure must not read as 0,00. */
  value: number | null;
  /**
   * "large" is laid over the strong style, while the other two each name a style of the card text.
   */
  look?: 'plain' | 'strong' | 'large';
  testID?: string;
}

export function MyBetAmount({ value, look = 'strong', testID }: Props) {
  const text = useCardText();
  if (value === null) return null;
  return (
    <Amount
      value={value}
      style={look === 'large' ? [text.strong, text.large] : text[look]}
      currencyStyle={text.currency}
      testID={testID}
    />
  );
}
