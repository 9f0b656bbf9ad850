export type CompetitionTab = 'PREMATCH' | 'OUTRIGHTS';

/** What the tree counts for the competition; one that it does not know has neither. */
interface TabOffer {
  hasEvents: boolean;
  hasOutrights: boolean;
}

/** A tab without anything gives way to the other, and the events also stand for nothing at all. */
export function tabWithOffer(tab: CompetitionTab, { hasEvents, hasOutrights }: TabOffer) {
  if (!hasOutrights) return 'PREMATCH';
  return hasEvents ? tab : 'OUTRIGHTS';
}
