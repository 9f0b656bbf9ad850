/*
 * Checks where a card leads by running a raw tip through normalizing and target choice together,
 * so the reading of the player id is covered as well.
 */
import { eventId } from '@/offer/testing/records';
import { playerProp } from '../sections/testing/tips';
import { getPlayerTarget, normalizeBasePlayerPropsItem } from './rules';

/**
 * Only the end of the market id varies. In '#player=#total=1' the player is empty, so the id must
 * come from the selection.
 */
const market = (rest: string) => ({ marketId: `${eventId(1)}#235${rest}` });
const pageOf = (playerId: string) => ({
  path: { mobile: 'dashboard/popular/advanced-player-props' },
  params: { eventId: eventId(1), playerId },
});
const MATCH = { path: { mobile: 'dashboard/popular/popularPrematchEvent' } };

test.each<[string, object, boolean, object | undefined]>([
  ['a player amid the specifiers', {}, true, pageOf('sr:player:7')],
  ['a player at their end', market('#player=sr:player:8'), true, pageOf('sr:player:8')],
  [
    'a player as the selection',
    { ...market('#player=#total=1'), selectionId: 'sr:player:9' },
    true,
    pageOf('sr:player:9'),
  ],
  ['no player', market(''), true, undefined],
  ['no name', { playerName: '' }, true, undefined],
  ['no player, and no player pages', market(''), false, MATCH],
  ['no competition', { competitionNodeId: null }, false, undefined],
])('where a card leads with %s', (_, changes, hasPlayerPages, target) => {
  // Each row overrides just the fields it is about.
  const { player } = normalizeBasePlayerPropsItem(playerProp('1', changes));
  // The target is wrapped in an object because `toMatchObject` does not accept undefined as the
  // received value.
  expect({ target: getPlayerTarget(player, hasPlayerPages) }).toMatchObject({ target });
});
