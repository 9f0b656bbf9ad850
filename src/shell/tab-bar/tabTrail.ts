export type TabTrail = ReturnType<typeof createTabTrail>;

/** Remembers the tab shown last. A side is -1 for left of it, 1 for right, 0 for that very tab. */
export function createTabTrail(tabOrder: readonly string[], initialTab: string) {
  let lastFocusedTabIndex = tabOrder.indexOf(initialTab);
  const sideOf = (tab: string) => Math.sign(tabOrder.indexOf(tab) - lastFocusedTabIndex);

  return {
    sideOf,
    /** Gives the side from which the tab comes. */
    visit(tab: string) {
      const side = sideOf(tab);
      lastFocusedTabIndex = tabOrder.indexOf(tab);
      return side;
    },
  };
}
