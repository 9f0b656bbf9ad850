export type { LinkRecord } from './ActionText';
export { LinkPlaces } from './LinkPlaces';
export { RazoruzuTrans } from './RazoruzuTrans';
export { splitLinkPlaces, withPlacesFor } from './splitLinkPlaces';
export { TextLink } from './TextLink';
export { TextWithLinks } from './TextWithLinks';
export { SmallName } from './SmallName';
