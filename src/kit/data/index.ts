export { groupBy } from './groupBy';
export { isRecord, ownValue } from './records';
export { getSchemaEnumFromObjectKeys } from './schemaEnums';
export { listOf, pageOf, recordOf } from './listOf';
export { optionalFields } from './optionalFields';
export { parseOrReport } from './parseOrReport';
export { recordByRecord } from './recordByRecord';
export { parseAddress } from './parseAddress';
export { safeDecodeURIComponent } from './safeDecodeURIComponent';
