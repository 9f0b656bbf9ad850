import { ownValue } from '@/kit/data';
import { QuickLinkBadgeEn, QuickLinkBadgePl, type IconComponent } from '@/ui/icons';

interface TabBadge {
  Component: IconComponent;
  /** 57 where it is absent. */
  width?: number;
}

const BADGES: Record<string, TabBadge> = {
  pl: { Component: QuickLinkBadgePl },
  en: { Component: QuickLinkBadgeEn, width: 49 },
};

/** The "new" flag for a tab's corner. A language without one leaves the corner empty. */
export const getUnderlinedTabsBadge = (language: string): TabBadge | undefined =>
  ownValue(BADGES, language);
