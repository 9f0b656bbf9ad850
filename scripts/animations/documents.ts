/*
 * Turns the listed artworks into file names and Lottie texts as soon as it is imported, for the
 * script that writes them and the test that compares them.
 */
import { join } from 'node:path';
import { fireworks } from './artwork/fireworks';
import { giftOpening } from './artwork/giftOpening';
import { giftWaiting } from './artwork/giftWaiting';
import { launch } from './artwork/launch';
import { tabCardGames } from './artwork/tabCardGames';
import { tabLive } from './artwork/tabLive';
import { tabMyBets } from './artwork/tabMyBets';
import { tabPopular } from './artwork/tabPopular';
import { tabSports } from './artwork/tabSports';
import { toDocument } from './vocabulary';

const ARTWORKS = [
  fireworks,
  giftOpening,
  giftWaiting,
  launch,
  tabCardGames,
  tabLive,
  tabMyBets,
  tabPopular,
  tabSports,
];

export const FOLDER = join(__dirname, '..', '..', 'assets', 'animations');

/**
 * The artwork's name decides the file, so two artworks of one name would overwrite each other.
 */
export const documents = ARTWORKS.map((artwork) => ({
  file: `${artwork.name}.json`,
  text: toDocument(artwork),
}));
