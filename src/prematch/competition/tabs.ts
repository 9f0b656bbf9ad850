export type CompetitionTab = 'PREMATCH' | 'OUTRIGHTS';

/** What the tree counts for the competition; one that it does not know has neither. */
interface TabOffer {
  hasEvents: boolean;
  hasOutrights: boolean;
}

/** An empty tab gives way only to one that is not. */
export function tabWithOffer(tab: CompetitionTab, { hasEvents, hasOutrights }: TabOffer) {
  if (hasEvents === hasOutrights) return tab;
  return hasEvents ? 'PREMATCH' : 'OUTRIGHTS';
}
