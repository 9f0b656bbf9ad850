export type CompetitionTab = 'PREMATCH' | 'OUTRIGHTS';

/** What the tree counts for the competition; one that it does not know has neither. */
export interface TabOffer {
  path: string;
  hasEvents: boolean;
  hasOutrights: boolean;
}

export function firstTab({ hasEvents, hasOutrights }: TabOffer): CompetitionTab {
  return !hasEvents && hasOutrights ? 'OUTRIGHTS' : 'PREMATCH';
}

/** A tab that runs empty gives way to the other. Another competition keeps a tab that it has. */
export function nextTab(tab: CompetitionTab, before: TabOffer, now: TabOffer): CompetitionTab {
  if (tab === 'PREMATCH' ? now.hasEvents : now.hasOutrights) return tab;
  if (before.path !== now.path) return firstTab(now);
  return tab === 'PREMATCH' ? 'OUTRIGHTS' : 'PREMATCH';
}
