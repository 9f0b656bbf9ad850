import type { ReactNode } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { Box, Text } from '@/kit/ui';
import { DataPreviewContainer } from './DataPreviewContainer';

interface SettingsSectionProps {
  /** Translation keys. */
  title: string;
  label?: string;
  /** Stands beside the title, at the right edge. */
  addonRight?: ReactNode;
  testID?: string;
  children: ReactNode;
}

/** A titled card of the settings. */
export function SettingsSection({
  title,
  label,
  addonRight,
  testID,
  children,
}: SettingsSectionProps) {
  const { t } = useRazoruzuTranslation();
  return (
    <DataPreviewContainer testID={testID}>
      <Box className="flex-row items-start gap-4">
        <Box className="flex-1 gap-2">
          <Text as="h2" className="text-[24px] leading-7 font-bold">
            {t(title)}
          </Text>
          {label && <Text className="leading-5 text-card-foreground">{t(label)}</Text>}
        </Box>
        {addonRight}
      </Box>
      {children}
    </DataPreviewContainer>
  );
}
