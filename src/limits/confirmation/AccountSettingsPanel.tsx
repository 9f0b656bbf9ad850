import type { ReactNode } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { Box, Text } from '@/kit/ui';

interface AccountSettingsPanelProps {
  /** Translation keys. */
  label: string;
  description: string;
  warning: string;
  testID: string;
  children: ReactNode;
}

/** The card of one action that ends or suspends play, with what it brings. */
export function AccountSettingsPanel({
  label,
  description,
  warning,
  testID,
  children,
}: AccountSettingsPanelProps) {
  const { t } = useRazoruzuTranslation();
  return (
    <Box className="gap-6 rounded-lg bg-base-600 p-4" testID="account-settings-wrapper">
      <Box className="gap-2" testID="account-settings-info">
        <Text as="h2" className="text-[calc(19px*var(--letter-scale))] leading-6 font-bold">
          {t(label)}
        </Text>
        <Text className="leading-5">{t(description)}</Text>
        <Text className="leading-5 text-destructive-text" testID="account-settings-info-warning">
          {t(warning)}
        </Text>
      </Box>
      <Box className="gap-6" testID={testID}>
        {children}
      </Box>
    </Box>
  );
}

interface AccountSettingsPeriodProps {
  /** Finished texts. */
  label: string;
  value?: string;
  testID?: string;
  labelTestID?: string;
  valueTestID?: string;
}

/** How long it lasts, or until when. */
export function AccountSettingsPeriod({
  label,
  value,
  testID = 'account-settings-period',
  labelTestID = 'datapreview-label',
  valueTestID = 'datapreview-value',
}: AccountSettingsPeriodProps) {
  return (
    <Box className="gap-1" testID={testID}>
      <Text className="text-md text-muted-foreground" testID={labelTestID}>
        {label}
      </Text>
      {value && (
        <Text className="text-xl font-semibold" testID={valueTestID}>
          {value}
        </Text>
      )}
    </Box>
  );
}
