/*
 * Puts a heading above its children inside a `DataPreviewContainer`, and hands the heading all
 * props but `testID` and `children`.
 */
import type { ReactNode } from 'react';
import { DataPreviewContainer } from './DataPreviewContainer';
import { SectionHeading, type SectionHeadingProps } from './SectionHeading';

interface SettingsSectionProps extends SectionHeadingProps {
  testID?: string;
  children: ReactNode;
}

/** A titled card of the settings. */
export function SettingsSection({ testID, children, ...heading }: SettingsSectionProps) {
  // `isLarge` follows the spread, so every card gets the large title.
  return (
    <DataPreviewContainer testID={testID}>
      <SectionHeading {...heading} isLarge />
      {children}
    </DataPreviewContainer>
  );
}
