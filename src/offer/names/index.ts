export { formatName } from './formatName';
export { getCompetitorsArguments, type NameArguments } from './nameArguments';
export {
  replaceXWithDraw,
  replaceVsWithDash,
  getSelectionName,
  hasLongWord,
  removePlayerFromName,
  removeDynamicPlaceholders,
  writeMatch,
} from './nameTexts';
export { splitPlayerName, writePlayerName } from './playerNames';
export { sortSelectionsByPrice } from './sortSelectionsByPrice';
