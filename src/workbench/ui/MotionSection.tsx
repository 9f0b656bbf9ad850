/*
 * Shows movement tied to scrolling, to a tab change, to visibility and to the keyboard. The tab
 * and visibility samples keep their state in the section itself, while the shrinking head is a
 * component of its own, with its own scroll ref and animated styles.
 */
import { useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { ScrollArea } from '@/kit/lists';
import { AnimatedScroll, AnimatedTabs, useAnimatedScroll } from '@/kit/motion';
import { Box, Button, KeyboardAvoidingView, Text } from '@/kit/ui';
import { VectorLogo } from '@/ui/icons';
import { useIntersectionInView, useScroll } from '@/ui/in-view';
import { Input } from '@/ui/input';
import { UnderlinedTabs } from '@/ui/tabs';
import { Sample, Section } from '../Section';

/**
 * The title serves as the ID too, so the active tab's ID can be printed as text.
 */
const HALVES = ['1. połowa', '2. połowa'].map((title) => ({ id: title, title }));
const INSET = { paddingHorizontal: 12 };

export function MotionSection() {
  // Must equal one of the IDs in `HALVES`. It also keys the animated content, so a change of tab
  // is what starts the fade.
  const [half, setHalf] = useState('1. połowa');
  // The ref goes on a box with `collapsable={false}`. Without that, React Native may flatten a box
  // that only does layout, leaving no native view to measure.
  const [ref, isInView] = useIntersectionInView();

  return (
    <Section title="Motion">
      <Sample label="A head that shrinks as its content scrolls">
        <ShrinkingHead />
      </Sample>
      <Sample label="Content that fades in with its tab">
        <UnderlinedTabs tabs={HALVES} activeTab={half} onChange={setHalf} />
        <AnimatedTabs activeKey={half}>
          <Text className="py-2">Statystyki: {half}</Text>
        </AnimatedTabs>
      </Sample>
      <Sample label="A view that knows whether it is on screen">
        <Box ref={ref} collapsable={false} testID="in-view-sample">
          <Text>{isInView ? 'In view' : 'Out of view'}</Text>
        </Box>
      </Sample>
      <Sample label="Kept above the phone's keyboard">
        <Box className="h-20 border border-border p-2">
          <KeyboardAvoidingView className="justify-end">
            <Input placeholder="Wiadomość" style={INSET} />
          </KeyboardAvoidingView>
        </Box>
      </Sample>
    </Section>
  );
}

/**
 * The scroll area reports its movement to `scrollHandler`, and the two animated styles from the
 * same hook resize the logo's container and scale the logo. The content is `h-80` inside an `h-48`
 * frame, so there is some distance to scroll.
 */
function ShrinkingHead() {
  // Shared by `useScroll` and the scroll area; `scrollToTop` can move this area only because both
  // hold the same ref.
  const scrollViewRef = useRef<ScrollView>(null);
  const { scrollToTop } = useScroll({ scrollViewRef });
  const { animatedContainerStyle, animatedScaleStyle, scrollHandler } = useAnimatedScroll(80);

  return (
    <Box className="h-48 border border-border">
      <Box className="items-center bg-card" testID="shrinking-head">
        <AnimatedScroll containerStyle={animatedContainerStyle} scaleStyle={animatedScaleStyle}>
          <VectorLogo width={182} height={48} />
        </AnimatedScroll>
      </Box>
      <ScrollArea ref={scrollViewRef} nestedScrollEnabled onScroll={scrollHandler}>
        <Box className="h-80 justify-between p-2">
          <Text>Przewiń w dół</Text>
          <Button onPress={scrollToTop}>Wróć na górę</Button>
        </Box>
      </ScrollArea>
    </Box>
  );
}
