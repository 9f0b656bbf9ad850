import { useWatch } from 'react-hook-form';
import { useRazoruzuTranslation } from '@/app/i18n';
import { depositTestProps } from '@/app/testIds';
import { useFocusEffect } from '@/kit/focus';
import { Box, Text } from '@/kit/ui';
import { FormCheckbox, FormTextField } from '@/ui/form';
import { getMethod } from '../methods';
import { formatBlikCode, startTerms, useDepositForm } from './depositForm';

/** The code from the bank's app and the terms of whoever runs BLIK; nothing for other providers. */
export function BlikFields() {
  const { t } = useRazoruzuTranslation();
  const { control, setValue } = useDepositForm();
  const code = useWatch({ control, name: 'selectedProvider' })?.paymentProvider;

  // Accepted anew after each change: every provider has terms of its own.
  useFocusEffect(() => {
    setValue('additionalData', startTerms(code), { shouldValidate: true });
    if (!getMethod(code).codeLength) setValue('voucherCode', '');
  }, [code, setValue]);

  const { codeLength, terms, runBy } = getMethod(code);
  if (!codeLength || !terms) return null;
  const title = t('vm_common:blik.code');

  return (
    <Box className="gap-1">
      <Box className="gap-2">
        <Text className="font-bold">{title}</Text>
        <FormTextField
          control={control}
          name="voucherCode"
          aria-label={title}
          inputMode="numeric"
          autoComplete="off"
          // Without `maxLength`, which would cut a digit off a code that is pasted as "123 456".
          onChangeWithFormat={formatBlikCode}
          style={{ textAlign: 'center' }}
          testID={depositTestProps.blikInput}
        />
      </Box>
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
    </Box>
  );
}
