import type { ComponentProps, ReactNode } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { Box, Text } from '@/kit/ui';
import { TextWithLinks } from '@/ui/text';

interface RegistrationSectionProps {
  /** Translation keys. The label may have places for links. */
  title: string;
  label?: string;
  labelLinks?: ComponentProps<typeof TextWithLinks>['links'];
  addonRight?: ReactNode;
  testID?: string;
  children?: ReactNode;
}

/** A titled group of fields. Text fields keep room for a message: stack them in `AuthFieldsContainer`. */
export function RegistrationSection(props: RegistrationSectionProps) {
  const { t } = useRazoruzuTranslation();
  return (
    <Box className="gap-3" testID={props.testID}>
      <Box className="flex-row gap-3">
        <Box className="flex-1 gap-1">
          <Text as="h2" className="text-2xl leading-[26px] font-bold text-white">
            {t(props.title)}
          </Text>
          {props.label && <TextWithLinks text={props.label} links={props.labelLinks} />}
        </Box>
        {props.addonRight}
      </Box>
      {props.children}
    </Box>
  );
}
