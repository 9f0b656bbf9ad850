import { Fragment, type ReactNode } from 'react';
import { ownValue } from '@/kit/data';
import type { TextPiece } from './splitLinkPlaces';

interface LinkPlacesProps<Link> {
  pieces: TextPiece[];
  links: Record<string, Link>;
  renderLink: (link: Link) => ReactNode;
}

/** The inside of a text with links. A place without a link stays empty. */
export function LinkPlaces<Link>({ pieces, links, renderLink }: LinkPlacesProps<Link>) {
  return pieces.map((piece, index) => {
    if ('text' in piece) return piece.text;
    const link = ownValue(links, piece.linkId);
    return link && <Fragment key={`${index}-${piece.linkId}`}>{renderLink(link)}</Fragment>;
  });
}
