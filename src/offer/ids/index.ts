export {
  EventID,
  MarketID,
  SelectionID,
  RefID,
  PlayerID,
  MarketTypeID,
  Price,
  Time,
} from './identifiers';
export { Competitor, OddsSource, SpecifierValues } from './records';
export { prepareRefIdFromIds, decodeRefId, type DecodedRefId } from './refId';
export { formatStakeNumber, isSameStake, formatBoosterPercentage } from './stake';
export {
  decodeSportHierarchyPath,
  prepareSportHierarchyPath,
  registerParentPath,
} from './hierarchyPath';
