export { getFixedSectionListLayout } from './getFixedSectionListLayout';
export { HorizontalList, List } from './List';
export { MountWhenNear } from './scroll-area/MountWhenNear';
export { ScrollArea, useScrollArea, type ScrollAreaProps } from './scroll-area/ScrollArea';
export { StickyContainer } from './scroll-area/StickyContainer';
export { useIsNear } from './scroll-area/useIsNear';
export type { WatchEntry } from './scroll-area/viewWatch';
export type { ListHandle, ListProps } from './types';
