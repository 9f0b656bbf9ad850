/*
 * Answers a picture's path by drawing the picture in code. The folder, name and ending choose
 * between vectors and bitmaps in `paint`, and `drawing` then picks the vector. In both, the first
 * matching test wins, so their order matters. The answers are kept by path in the map of
 * `createPainter`, so a repeated path is not drawn again.
 */
import { posix } from 'node:path';
import { type Answer, content, withHeaders } from '../../frame/http/route';
import { bannerPicture } from './bannerPictures';
import { backdrop, jersey, marginZeroStrip, playerGround, strip } from './bitmaps';
import { fantasyPicture } from './fantasyPictures';
import { FOOTER_PICTURES } from './footerPictures';
import { playerCardDrawing } from './playerCard';
import { registrationPicture } from './registrationPictures';
import { crest, flag, glyph, logo, placard } from './svg';
import { tabIcon } from './tabIcons';

/** Draws any picture that is asked of the content server, once. */
export function createPainter() {
  const painted = new Map<string, Answer>();
  return (path: string): Answer => {
    const picture = painted.get(path) ?? paint(path);
    // Reached for an ending other than `.svg`, `.png` or `.jpg` that no folder rule caught.
    // Nothing is stored, so such a path is tried anew each time.
    if (!picture) return { status: 404 };
    painted.set(path, picture);
    return withHeaders(picture, { 'cache-control': 'max-age=3600' });
  };
}

function paint(path: string) {
  const { dir: folder, name, ext } = posix.parse(path);
  // A name that `fantasyPicture` does not know falls through to the rules below.
  const fantasy = folder.endsWith('/fantasy') && fantasyPicture(name);
  if (fantasy) return content('image/svg+xml', fantasy);
  // Tested before the ending, so this folder gets a vector even for a `.png` name.
  if (folder.includes('/registration-banner'))
    return content('image/svg+xml', registrationPicture(folder));
  if (ext === '.svg') return content('image/svg+xml', drawing(folder, name));
  if (ext !== '.png' && ext !== '.jpg') return undefined;
  if (folder.endsWith('/playerProps')) return content('image/png', playerGround(name));
  if (name === 'Margin0') return content('image/png', marginZeroStrip());
  if (folder.includes('/topPlayer/')) return content('image/png', strip(name));
  return content('image/png', folder.endsWith('/jerseys') ? jersey(name) : backdrop(name));
}

function drawing(folder: string, name: string) {
  if (folder.endsWith('/footer')) return FOOTER_PICTURES[name] ?? placard(name);
  if (folder.includes('/playerProps')) return playerCardDrawing(folder, name);
  // This goes by name, so it has to precede the folder rules below, which could otherwise claim
  // the file.
  if (name.startsWith('FavouriteList')) return glyph(name, true);
  if (folder.endsWith('/system/app')) return tabIcon(name);
  if (folder.endsWith('/banners')) return bannerPicture(name);
  // Cards of promotions are lower: 340 by 150.
  if (folder.endsWith('/promotions')) return bannerPicture(name, '0 11 290 128');
  if (folder.endsWith('/flags')) return flag(name);
  if (folder.endsWith('/logos')) return crest(name);
  if (/\/(sport|nocontent)$/.test(folder)) return glyph(name, folder.includes('/graphical/'));
  return name === 'Logo' ? logo() : placard(name);
}
