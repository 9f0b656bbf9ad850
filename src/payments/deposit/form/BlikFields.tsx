import { useWatch } from 'react-hook-form';
import { TPAY_URL } from '@/app/endpoints';
import { useRazoruzuTranslation } from '@/app/i18n';
import { depositTestProps } from '@/app/testIds';
import { useFocusEffect } from '@/kit/focus';
import { Box, Text } from '@/kit/ui';
import { FormCheckbox, FormTextField } from '@/ui/form';
import { isBlik, PAYMENT_PROVIDERS } from '../providers/depositProviders';
import { BLIK_LENGTH, formatBlikCode, startTerms, useDepositForm } from './depositForm';

const TPAY_FILES = '/user/assets/files_for_download';
const tpayFile = (name: string) => TPAY_URL && `${TPAY_URL}${TPAY_FILES}/${name}`;

/** Who runs each BLIK, and the documents of those who have them on the web. */
const TERMS = new Map<string, { provider: string; terms: string; privacyClause: string }>([
  [
    PAYMENT_PROVIDERS.TPAY_BLIK_DEPOSIT,
    {
      provider: 'Tpay',
      terms: tpayFile('regulamin.pdf'),
      privacyClause: tpayFile('klauzula-informacyjna-platnik.pdf'),
    },
  ],
  [
    PAYMENT_PROVIDERS.PRZELEWY_24_BLIK_DEPOSIT,
    { provider: 'Przelewy24', terms: '', privacyClause: '' },
  ],
]);

/** The code from the bank's app and the terms of whoever runs BLIK; nothing for other providers. */
export function BlikFields() {
  const { t } = useRazoruzuTranslation();
  const { control, setValue } = useDepositForm();
  const code = useWatch({ control, name: 'selectedProvider' })?.paymentProvider;

  // Accepted anew after each change: every provider has terms of its own.
  useFocusEffect(() => {
    setValue('additionalData', startTerms(code), { shouldValidate: true });
    if (!isBlik(code)) setValue('voucherCode', '');
  }, [code, setValue]);

  const blik = TERMS.get(code ?? '');
  if (!blik) return null;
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
          maxLength={BLIK_LENGTH}
          onChangeWithFormat={formatBlikCode}
          style={{ textAlign: 'center' }}
          testID={depositTestProps.blikInput}
        />
      </Box>
      <FormCheckbox
        control={control}
        name="additionalData.regulationAccept"
        alignText
        text={t('vm_common:blik.customTerms', { provider: blik.provider })}
        links={{
          0: { text: 'vm_common:blik.links.terms', url: blik.terms },
          1: { text: 'vm_common:blik.links.privacyClause', url: blik.privacyClause },
        }}
        testID={depositTestProps.blikRegulation}
      />
    </Box>
  );
}
