export { DataPreview } from './DataPreview';
export { DataPreviewContainer } from './DataPreviewContainer';
export { DataPreviewRow } from './DataPreviewRow';
export { SectionHeading, type SectionHeadingProps } from './SectionHeading';
export { SettingsSection } from './SettingsSection';
export { DataPreviewHeader, DataPreviewValue } from './texts';
