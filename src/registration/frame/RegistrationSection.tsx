import type { ReactNode } from 'react';
import { Box } from '@/kit/ui';
import { SectionHeading, type SectionHeadingProps } from '@/ui/data-preview';

interface RegistrationSectionProps extends SectionHeadingProps {
  testID?: string;
  children?: ReactNode;
}

/** A titled group of fields. Text fields keep room for a message: stack them in `AuthFieldsContainer`. */
export function RegistrationSection({ testID, children, ...heading }: RegistrationSectionProps) {
  return (
    <Box className="gap-3" testID={testID}>
      <SectionHeading {...heading} />
      {children}
    </Box>
  );
}
