/*
 * Derives competitors and players from numbers instead of storing them. An index picks one half of
 * the name from each of two lists, and the pool's first number turns it into an id.
 * `competitorName` goes the other way, from an id back to pool and index, so both must agree on
 * the number ranges. `playersOf` draws on the same pool of people for every team.
 */
import { times } from '../../frame/numbers';
import { cycle } from '../../frame/random';

export type Competitor = { id: string; number: number; name: string };
export type Player = { id: string; name: string; competitorId: string };
export type Pool = keyof typeof POOLS;

const list = (text: string) => text.split(' ');

// 20 first and 17 second halves: walked side by side, they give 340 names before one repeats.
const POOL_SIZE = 340;
const SURNAMES = list(
  'Wójcik Kowalczyk Lindgren Moreau Zieliński Ferraro Nowak Novotny Brandt Mazur Okafor Krawczyk Duarte Sikora Halvorsen Baran Ortega Pawlak Visser Górski',
);
const FIRST_NAMES = list(
  'Adam Piotr Erik Luc Marek Paolo Jan Tomas Felix Kamil Daniel Igor Rui Oskar Nils Filip Mateo',
);
/**
 * Each pool takes 340 numbers from its `firstNumber`, such as 11 to 350 for the Polish clubs. The
 * ranges must not overlap and must stay in ascending order, since `competitorName` takes the last
 * pool that starts at or below a number.
 */
const POOLS = {
  polishClubs: {
    firstNumber: 11,
    joint: ' ',
    first: list(
      'Iskra Grom Fala Burza Orzeł Sokół Płomień Wicher Zorza Błysk Jastrząb Tęcza Kometa Żubr Ryś Huragan Potok Granit Świt Meteor',
    ),
    second: list(
      'Dolina Wola Zatoka Las Brzeziny Podgórze Zalesie Łęgi Jeziorany Dąbrowa Borki Lipnik Kamionka Nadrzecze Olszyny Stawy Międzylesie',
    ),
  },
  englishClubs: {
    firstNumber: 1001,
    joint: ' ',
    first: list(
      'Ashbury Redcliff Northgate Kingsmoor Oakhaven Westmere Stonebridge Fairport Elmstead Highfield Riverton Blackmoor Thornwick Eastvale Foxley Greywater Millbrook Larkhill Southwold Ironbridge',
    ),
    second: list(
      'United City Rovers Town Athletic Wanderers Albion County Rangers Borough Harriers Park Victoria Olympic Swifts Celtic Alliance',
    ),
  },
  people: { firstNumber: 2001, joint: ', ', first: SURNAMES, second: FIRST_NAMES },
  nicknames: {
    firstNumber: 3001,
    joint: ' ',
    first: list(
      'Neon Turbo Pixel Shadow Rapid Golden Arctic Cosmic Silent Wild Iron Lucky Crimson Solar Frost Hyper Night Storm Royal Swift',
    ),
    second: list(
      'Wolves Comets Foxes Rockets Vipers Ravens Titans Sparks Arrows Lynxes Bisons Falcons Sharks Dragons Owls Cobras Pumas',
    ),
  },
  dogs: {
    firstNumber: 4001,
    joint: ' ',
    first: list(
      'Swift Lucky Silver Midnight Dusty Happy Flying Brave Little Copper Misty Jolly Rusty Sunny Mighty Velvet Amber Clever Noble Snowy',
    ),
    second: list(
      'Bolt Dash Arrow Pepper Scout Rocket Whisper Ranger Biscuit Flash Comet Blaze Ginger Echo Bandit Breeze Ziggy',
    ),
  },
};

export function competitorOf(pool: Pool, index: number): Competitor {
  const { firstNumber, first, second, joint } = POOLS[pool];
  // Number and name wrap together, as 340 is a multiple of both 20 and 17. For `polishClubs`,
  // index 20 gives number 31 and "Iskra Las" (first half 0, second half 3); index 340 is index 0
  // again.
  const number = firstNumber + (index % POOL_SIZE);
  const name = `${cycle(first, index)}${joint}${cycle(second, index)}`;
  return { id: `sr:competitor:${number}`, number, name };
}

export function competitorName(id: string) {
  const number = Number(id.split(':').at(-1));
  const pools = Object.keys(POOLS) as Pool[];
  // For `sr:competitor:31` only `polishClubs` starts low enough, and 31 - 11 leads back to index
  // 20. A number below 11, or an id that doesn't end in one, finds no pool and gives `undefined`.
  const pool = pools.filter((name) => POOLS[name].firstNumber <= number).at(-1);
  return pool && competitorOf(pool, number - POOLS[pool].firstNumber).name;
}

export function playersOf(team: Competitor): Player[] {
  return times(11, (shirt) => {
    // Each team gets its own block of 11: team 11 has the indexes 0 to 10, team 12 has 11 to 21.
    const index = (team.number - POOLS.polishClubs.firstNumber) * 11 + shirt;
    const { name } = competitorOf('people', index);
    // The id comes from the unwrapped index, so it stays unique where names repeat after 340
    // players. Team 12 starts with `sr:player:12`, "Krawczyk, Igor".
    return { id: `sr:player:${index + 1}`, name, competitorId: team.id };
  });
}
