export { DataPreview } from './DataPreview';
export { DataPreviewContainer } from './DataPreviewContainer';
export { DataPreviewRow } from './DataPreviewRow';
export { SettingsSection } from './SettingsSection';
export { DataPreviewHeader, DataPreviewValue } from './texts';
