import { join } from 'node:path';
import { fireworks } from './artwork/fireworks';
import { launch } from './artwork/launch';
import { tabCardGames } from './artwork/tabCardGames';
import { tabLive } from './artwork/tabLive';
import { tabMyBets } from './artwork/tabMyBets';
import { tabPopular } from './artwork/tabPopular';
import { tabSports } from './artwork/tabSports';
import { toDocument } from './vocabulary';

const ARTWORKS = [fireworks, launch, tabCardGames, tabLive, tabMyBets, tabPopular, tabSports];

export const FOLDER = join(__dirname, '..', '..', 'assets', 'animations');

export const documents = ARTWORKS.map((artwork) => ({
  file: `${artwork.name}.json`,
  text: toDocument(artwork),
}));
