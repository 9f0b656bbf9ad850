export { groupBy } from './groupBy';
export { isRecord, ownValue } from './records';
export { getSchemaEnumFromObjectKeys } from './schemaEnums';
export { listOf } from './listOf';
export { parseOrReport } from './parseOrReport';
export { parseAddress } from './parseAddress';
export { safeDecodeURIComponent } from './safeDecodeURIComponent';
