/*
 * Shows the inputs that the chosen payment method needs, and nothing if it needs none. They write
 * to `voucherCode` and `additionalData.regulationAccept`, the two fields that the deposit schema
 * checks against the same getMethod result, so what is shown and what is required agree.
 */
import { useWatch } from 'react-hook-form';
import { useRazoruzuTranslation } from '@/app/i18n';
import { depositTestProps } from '@/app/testIds';
import { Box, Text } from '@/kit/ui';
import { FormCheckbox, FormTextField } from '@/ui/form';
import { getMethod } from '../methods';
import { formatCode, useDepositForm } from './depositForm';

/** What the chosen way to pay asks for: the code from the bank's app, its terms, both or nothing. */
export function BlikFields() {
  const { t } = useRazoruzuTranslation();
  const { control } = useDepositForm();
  // Undefined until a provider is chosen; getMethod then returns an empty description and the
  // component renders nothing.
  const code = useWatch({ control, name: 'selectedProvider' })?.paymentProvider;
  // The terms are named after whoever runs the payment: BLIK through Tpay has the title "BLIK" but
  // shows the terms of "Tpay". A method without `runBy` falls back to its title.
  const { codeLength, terms, title, runBy = title } = getMethod(code);
  if (!codeLength && !terms) return null;
  // Serves as the visible heading and as the field's accessible label, so both read the same.
  const codeTitle = t('vm_common:blik.code');

  return (
    <Box className="gap-1">
      {codeLength && (
        <Box className="gap-2">
          <Text className="font-bold">{codeTitle}</Text>
          <FormTextField
            control={control}
            name="voucherCode"
            aria-label={codeTitle}
            inputMode="numeric"
            autoComplete="off"
            // Without `maxLength`, which would cut a digit off a code that is pasted as "123 456".
            onChangeWithFormat={(text) => formatCode(text, codeLength)}
            style={{ textAlign: 'center' }}
            testID={depositTestProps.blikInput}
          />
        </Box>
      )}
      {terms && (
        <FormCheckbox
          control={control}
          name="additionalData.regulationAccept"
          alignText
          text={t('vm_common:blik.customTerms', { provider: runBy })}
          links={{
            0: { text: 'vm_common:blik.links.terms', url: terms.document },
            1: { text: 'vm_common:blik.links.privacyClause', url: terms.privacyClause },
          }}
          testID={depositTestProps.blikRegulation}
        />
      )}
    </Box>
  );
}
