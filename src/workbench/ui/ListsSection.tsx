/*
 * Tries the scrolling components on the same thirty labels: a row with arrows, two horizontal
 * lists and a vertical area with sticky edges. The two lists differ only in `asFlatList` and their
 * test ID, so their behaviour can be compared directly. In the vertical area each row is wrapped
 * to be mounted as it comes near.
 */
import { useRef } from 'react';
import {
  HorizontalList,
  MountWhenNear,
  ScrollArea,
  StickyContainer,
  type ListHandle,
} from '@/kit/lists';
import { Box, Button, Text } from '@/kit/ui';
import { ScreenHeader } from '@/ui/header';
import { ScrollList } from '@/ui/scroll';
import { Sample, Section } from '../Section';

/**
 * Runs from "Kolejka 1" to "Kolejka 30". The labels double as React keys, so they must stay
 * unique.
 */
const ROUNDS = Array.from({ length: 30 }, (_, index) => `Kolejka ${index + 1}`);

/**
 * Defined outside the component so that its identity is stable; a function created during render
 * would be a new component type each time, and the separators would be mounted afresh.
 */
const Gap = () => <Box className="w-2" />;

/**
 * The caller's props are spread first, so the ref, data and renderers set here take precedence
 * over them.
 */
function Rounds(props: { asFlatList?: boolean; testID: string }) {
  // Filled once the list is mounted. A press uses it to scroll to the item's own index, and a
  // `viewPosition` of 0.5 asks for the middle of the visible area, where 0 would be its start.
  const list = useRef<ListHandle>(null);
  return (
    <HorizontalList
      {...props}
      ref={list}
      data={ROUNDS}
      keyExtractor={(round) => round}
      ItemSeparatorComponent={Gap}
      renderItem={({ item, index }) => (
        <Button
          variant="outline"
          size="big"
          onPress={() => list.current?.scrollToIndex({ index, viewPosition: 0.5 })}
        >
          {item}
        </Button>
      )}
    />
  );
}

export function ListsSection() {
  return (
    <Section title="Lists and scrolling">
      <Sample label="A row with arrows">
        <ScrollList showArrows enableVerticalScroll={false} className="flex-row gap-2">
          {ROUNDS.map((round) => (
            <Text key={round} className="rounded-sm bg-muted p-3">
              {round}
            </Text>
          ))}
        </ScrollList>
      </Sample>
      <Sample label="A press brings the item to the middle: all rendered, virtualised">
        <Rounds testID="plain-list" />
        <Rounds asFlatList testID="virtual-list" />
      </Sample>
      <Sample label="Sticky edges; rows are created as they come near">
        <ScrollArea
          nestedScrollEnabled
          testID="sticky-sample"
          className="h-60 border border-border"
        >
          <StickyContainer>
            <ScreenHeader title="Ekstraklasa" withDivider />
          </StickyContainer>
          {ROUNDS.map((round) => (
            <MountWhenNear key={round} minHeight={60} className="justify-center px-2">
              <Text>{round}</Text>
            </MountWhenNear>
          ))}
          <StickyContainer position="bottom" className="bg-card p-2">
            <Button>Dalej</Button>
          </StickyContainer>
        </ScrollArea>
      </Sample>
    </Section>
  );
}
