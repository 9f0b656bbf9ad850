/*
 * Formats a value for the given language and sets the currency after it. Both are nested in one
 * text, so they can be styled apart and still flow as a single run.
 */
import { Text, type StyleProp, type TextStyle } from 'react-native';
import { CURRENCY, getCurrencyFormat } from '@/app/format';

type Props = {
  value?: number | string | null;
  language?: string;
  style?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
  currencyStyle?: StyleProp<TextStyle>;
  /**
   * "total" also gives the parts "totalValue" and "totalCurrency".
   */
  testID?: string;
};

/** "1 234,50 PLN". Without a style it takes the look of the text that it stands in. */
export function Amount({ value, language, style, valueStyle, currencyStyle, testID }: Props) {
  return (
    <Text style={style} testID={testID}>
      <Text style={valueStyle} testID={testID && `${testID}Value`}>
        {getCurrencyFormat(value, { language })}
      </Text>
      <Text style={currencyStyle} testID={testID && `${testID}Currency`}>
        {` ${CURRENCY.PLN}`}
      </Text>
    </Text>
  );
}
