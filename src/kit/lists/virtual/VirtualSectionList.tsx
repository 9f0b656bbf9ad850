/*
 * Draws sectioned rows with React Native's `SectionList`, on the shared props and contexts of
 * `useListBase`. Row places come from the fixed heights when `itemHeight` is given, else from the
 * caller's `getItemLayout` or from what the base works out. The caller's props are spread after
 * the shared ones and win over them. The handle checks a target against the current sections
 * before the list sees it.
 */
import { useImperativeHandle, useRef, type Ref } from 'react';
import {
  SectionList,
  type SectionListData,
  type SectionListProps,
  type SectionListScrollParams,
} from 'react-native';
import { getFixedSectionListLayout } from './getFixedSectionListLayout';
import { useListBase, type ListBaseProps } from './useListBase';

export interface VirtualSectionListHandle {
  /** `itemIndex` 0 is the section's header. A place outside the list does nothing. */
  scrollToLocation(target: SectionListScrollParams): void;
  scrollToOffset(target: { offset: number; animated?: boolean }): void;
}

// A section's header and footer are cells too, with the section as their item.
type BaseProps<T, Section> = ListBaseProps<T | Section, SectionListData<T, Section>[] | null>;

export interface VirtualSectionListProps<T, Section>
  extends
    Omit<BaseProps<T, Section>, 'horizontal'>,
    Omit<SectionListProps<T, Section>, keyof BaseProps<T, Section>> {
  /** Of every row; give `sectionHeaderHeight` with it. Spares measuring. */
  itemHeight?: number;
  /**
   * Left out, it counts as 0, which fits only sections without a header.
   */
  sectionHeaderHeight?: number;
  ref?: Ref<VirtualSectionListHandle>;
}

/** `VirtualList` with rows in sections. Headers stick only with `stickySectionHeadersEnabled`. */
export function VirtualSectionList<T, Section>({
  ref,
  itemHeight,
  sectionHeaderHeight = 0,
  getItemLayout,
  animatedCells,
  asBottomSheet,
  estimatedItemHeight,
  ListHeaderComponent,
  ...props
}: VirtualSectionListProps<T, Section>) {
  const list = useRef<SectionList<T, Section>>(null);
  const { baseProps, withContexts } = useListBase({
    animatedCells,
    asBottomSheet,
    estimatedItemHeight,
    ListHeaderComponent,
    getItemLayout:
      itemHeight === undefined
        ? getItemLayout
        : getFixedSectionListLayout({ itemHeight, sectionHeaderHeight }),
  });

  // `SectionList` has no `scrollToOffset` of its own, so this moves the scroll view beneath it.
  const scrollToOffset: VirtualSectionListHandle['scrollToOffset'] = ({ offset, animated }) =>
    list.current?.getScrollResponder()?.scrollTo({ y: offset, animated });

  useImperativeHandle(ref, () => ({
    scrollToOffset,
    scrollToLocation(target) {
      const rows = props.sections[target.sectionIndex]?.data;
      // Since 0 is the header, row n has `itemIndex` n + 1: with three rows 0 to 3 pass, and 4,
      // the footer, is dropped.
      if (rows && target.itemIndex >= 0 && target.itemIndex <= rows.length)
        list.current?.scrollToLocation(target);
    },
  }));

  return withContexts(
    <SectionList
      {...baseProps}
      stickySectionHeadersEnabled={false}
      onScrollToIndexFailed={({ index, averageItemLength }) =>
        scrollToOffset({ offset: index * averageItemLength })
      }
      {...props}
      ref={list}
    />,
  );
}
