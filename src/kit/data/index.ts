export { isRecord, ownValue } from './records';
export { getSchemaEnumFromObjectKeys, getSchemaEnumFromObjectValues } from './schemaEnums';
export { parseOrReport } from './parseOrReport';
export { parseAddress } from './parseAddress';
export { safeDecodeURIComponent } from './safeDecodeURIComponent';
