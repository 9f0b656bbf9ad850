/*
 * Feeds a small hierarchy to `resolveActiveNodes` and checks, row by row, which sport and
 * competition a stored choice leads to. The rows share one tree, filled once before them, and none
 * of them changes it.
 */
import { useSportHierarchyStore } from '@/hierarchy';
import { resolveActiveNodes } from './activeNodes';
import { node } from './testing/records';

/**
 * A function, not a snapshot: a state read here, before `beforeAll` runs, would lack the nodes.
 */
const tree = useSportHierarchyStore.getState;

beforeAll(() => {
  // "vfl-10" goes in before "vfl-1" because it contains it: a plain search for "vfl-1" would stop
  // at the wrong one.
  for (const paths of [
    ['ball', 'virtual-dogs'],
    ['ball/l/vfl-10', 'ball/l/vfl-1'],
  ])
    tree().addItems(paths.map(node), 'virtual');
});

test.each([
  ['nothing chosen', null, null, 'ball', 'ball/l/vfl-10'],
  ['a path that another contains', 'ball', 'ball/l/vfl-1', 'ball', 'ball/l/vfl-1'],
  ['a node id that another contains', 'ball', 'vfl-1', 'ball', 'ball/l/vfl-1'],
  ['a piece of a path', 'ball', 'vfl', 'ball', 'ball/l/vfl-10'],
  ['a competition that was withdrawn', 'ball', 'ball/l/vbl', 'ball', undefined],
  ['a link to an unknown competition', 'ball', 'vbl', 'ball', 'ball/l/vfl-10'],
  ['a link to a sport that is not on offer', 'virtual-horses', 'vhk', 'ball', 'ball/l/vfl-10'],
  ['a competition picked after such a link', 'gone', 'ball/l/vfl-1', 'ball', 'ball/l/vfl-1'],
  ['a sport that was withdrawn', 'gone', 'gone/l/x', 'ball', 'ball/l/vfl-10'],
  ['a sport whose competitions have not come', 'virtual-dogs', null, 'virtual-dogs', undefined],
])('%s', (_, activeSportPath, activeCompetitionPath, sportPath, competitionPath) => {
  expect(resolveActiveNodes(tree(), { activeSportPath, activeCompetitionPath })).toMatchObject({
    sportPath,
    competitionPath,
    isRacing: sportPath === 'virtual-dogs',
  });
});
