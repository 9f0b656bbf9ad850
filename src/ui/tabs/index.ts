export { BadgeSize, BadgeVariant } from './badge/badgeLooks';
export type { BadgeTabRecord } from './badge/BadgeTab';
export { BadgeTabs } from './badge/BadgeTabs';
export { ScrollbarContainer } from './ScrollbarContainer';
export { SimpleUnderlinedTabItem } from './simple/SimpleUnderlinedTabItem';
export { SimpleUnderlinedTabs } from './simple/SimpleUnderlinedTabs';
export type { TabRecord, UnderlinedTabsProps } from './underlined/types';
export { UnderlinedTabs } from './underlined/UnderlinedTabs';
