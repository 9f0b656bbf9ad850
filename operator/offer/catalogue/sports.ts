/*
 * Builds the table of sports that competitions and events refer to, tying each sport's ids, icon
 * and names to the rules that play its matches and the market types that lists show. Entries go
 * through one helper, whose trailing arguments become the base markets. Sports can share rules:
 * both electronic basketballs are played as basketball is, and golf as the dog race is.
 */
import { basketball, football, iceHockey, virtualFootball } from '../matches/clockSports';
import type { Rules } from '../matches/match';
import { race } from '../matches/race';
import { darts, tennis, virtualTennis, volleyball } from '../matches/setSports';
import { type Words, words } from '../words';

export type Sport = {
  id: string;
  /**
   * First step of the sport's path in the tree. A value that begins with "virtual-" makes the tree
   * leave the category out of the way to the competitions.
   */
  nodeId: string;
  /**
   * Not only a picture: a plan whose sport has the icon "esport" gets another id prefix.
   */
  icon: string;
  name: Words;
  rules: Rules;
  /** The market types that lists show, the main one first. */
  baseMarkets: string[];
};

/**
 * Events compare their sport with the football entry by identity, so a copied entry would lose
 * football's wider set of usual markets.
 */
export const SPORTS = {
  football: sport(
    '1',
    'pilka_nozna',
    'soccer',
    words('Piłka nożna', 'Soccer'),
    football,
    '1',
    '18',
  ),
  tennis: sport('5', 'tenis', 'tennis', words('Tenis', 'Tennis'), tennis, '105'),
  volleyball: sport(
    '23',
    'siatkowka',
    'volleyball',
    words('Siatkówka', 'Volleyball'),
    volleyball,
    '123',
  ),
  basketball: sport(
    '2',
    'koszykowka',
    'basketball',
    words('Koszykówka', 'Basketball'),
    basketball,
    '102',
  ),
  iceHockey: sport('4', 'hokej', 'ice-hockey', words('Hokej', 'Ice hockey'), iceHockey, '104'),
  darts: sport('22', 'darts', 'darts', words('Dart', 'Darts'), darts, '122'),
  golf: sport('9', 'golf', 'golf', words('Golf'), race, '500'),
  eBasketball: sport(
    '153',
    'ebasketball',
    'esport',
    words('eKoszykówka', 'eBasketball'),
    basketball,
    '253',
  ),
  eBasketball2: sport(
    '153000',
    'ebasketball_2',
    'esport',
    words('eKoszykówka Pro', 'eBasketball Pro'),
    basketball,
    '254',
  ),
  virtualFootball: sport(
    '90001',
    'virtual-football',
    'virtual-football',
    words('Wirtualna piłka nożna', 'Virtual soccer'),
    virtualFootball,
    '610',
    '618',
  ),
  virtualDogs: sport(
    '90002',
    'virtual-dogs',
    'virtual-dogs',
    words('Wirtualne charty', 'Virtual dogs'),
    race,
    '600',
  ),
  virtualTennis: sport(
    '12005',
    'virtual-tennis',
    'virtual-tennis',
    words('Wirtualny tenis', 'Virtual tennis'),
    virtualTennis,
    '605',
  ),
};

function sport(
  id: string,
  nodeId: string,
  icon: string,
  name: Words,
  rules: Rules,
  ...baseMarkets: string[]
): Sport {
  return { id, nodeId, icon, name, rules, baseMarkets };
}
