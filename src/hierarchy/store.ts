/*
 * Holds three separate trees of sports, one for each source, and the actions that change them. An
 * action brings the server's nodes or path into the form the tree uses, then replaces that one
 * tree with the result of a pure step from `tree/`. Selectors read the trees; the feed and the
 * screens go through the actions. Only the stars are saved, so after a restart each tree has its
 * stars but no nodes until answers come.
 */
import { z } from 'zod';
import { createPersistedStore, createWithEqFunction } from '@/kit/state';
import type { FilterTimeId } from '@/vocabulary';
import { getESportData } from './eSportGroup';
import { regroupNode, regroupNodes, sportHierarchyGenerateEsportPath } from './tree/esports';
import { addFavourite, removeFavourite } from './tree/favourites';
import { removeLiveNode } from './tree/mergedTabs';
import type { SportHierarchyNode, SportHierarchySource as Source } from './tree/node';
import {
  activateNode,
  changeFilter,
  EMPTY_TREE,
  noteEmpty,
  removeNode,
  setNodes,
  type Tree,
} from './tree/tree';

export interface SportHierarchyState extends Record<Source, Tree> {
  /** These take what the server sends, with its form of an e-sport's path. */
  addItems: (nodes: readonly SportHierarchyNode[], source: Source) => void;
  /** The answer about this path had no nodes. */
  noteEmpty: (path: string, source: Source) => void;
  addItem: (node: SportHierarchyNode, source: Source) => void;
  removeItem: (path: string, source: Source) => void;
  changeFilters: (filter: FilterTimeId, source: Source) => void;
  /**
   * This and the removal take the path as the tree shows it, such as `esport/e/x`: it is not
   * converted here.
   */
  addFavourites: (path: string, source: Source) => void;
  removeFavourites: (path: string, source: Source) => void;
}

/**
 * A missing list reads as no stars.
 */
const SavedTree = z
  .record(z.string(), z.array(z.string()))
  .default({})
  .transform((lists): Tree => ({ ...EMPTY_TREE, favourites: new Map(Object.entries(lists)) }));

const Saved = z
  .object({
    prematchFavourites: SavedTree,
    liveFavourites: SavedTree,
    virtualFavourites: SavedTree,
  })
  .transform((saved) => ({
    prematch: saved.prematchFavourites,
    live: saved.liveFavourites,
    virtual: saved.virtualFavourites,
  }));

/**
 * Without a group, nodes and paths stay as the server sent them.
 */
const groupOf = (source: Source) => (source === 'prematch' ? getESportData() : undefined);

/** The prematch, the live and the virtual tree. Only their stars survive a restart. */
export const useSportHierarchyStore = createPersistedStore<SportHierarchyState>(
  {
    name: 'tx_sport-hierarchy',
    version: 1,
    mayBeOld: true,
    schema: Saved,
    // The keys must match those of `Saved`: a renamed one would be read back as an empty tree.
    pick: ({ prematch, live, virtual }) => ({
      prematchFavourites: prematch.favourites,
      liveFavourites: live.favourites,
      virtualFavourites: virtual.favourites,
    }),
  },
  (set, get) => {
    // Leaves the other two trees as they are. The whole step works with one moment, so its time
    // filter cannot shift midway.
    function change(source: Source, step: (tree: Tree, now: Date) => Tree) {
      set({ [source]: step(get()[source], new Date()) });
    }

    return {
      prematch: EMPTY_TREE,
      live: EMPTY_TREE,
      virtual: EMPTY_TREE,

      addItems: (nodes, source) =>
        change(source, (tree, now) => setNodes(tree, regroupNodes(nodes, groupOf(source)), now)),

      noteEmpty: (path, source) =>
        change(source, (tree) =>
          noteEmpty(tree, sportHierarchyGenerateEsportPath(path, groupOf(source))),
        ),

      addItem: (node, source) =>
        change(source, (tree, now) => activateNode(tree, regroupNode(node, groupOf(source)), now)),

      removeItem(path, source) {
        // A merged live tab must stay while its partner still has events.
        const remove = source === 'live' ? removeLiveNode : removeNode;
        // The tree is keyed by the shown path, so the server's `e/e/x` would not be found in it.
        const shownPath = sportHierarchyGenerateEsportPath(path, groupOf(source));
        change(source, (tree, now) => remove(tree, shownPath, now));
      },

      changeFilters: (filter, source) =>
        change(source, (tree, now) => changeFilter(tree, filter, now)),

      // The shown lists are passed along because they set the order of the stars.
      addFavourites: (path, source) =>
        change(source, (tree) => ({
          ...tree,
          favourites: addFavourite(tree.favourites, path, tree.paths),
        })),

      removeFavourites: (path, source) =>
        change(source, (tree) => ({ ...tree, favourites: removeFavourite(tree.favourites, path) })),
    };
  },
);

export const useSportHierarchyStoreWithEq = createWithEqFunction(useSportHierarchyStore);
