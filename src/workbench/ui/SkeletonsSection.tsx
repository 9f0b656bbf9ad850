/*
 * Shows bare skeletons in different shapes, then wrappers that swap a skeleton for content. One
 * button switches the loading flag of the first two wrappers, one with data and one marked as
 * empty with a fallback.
 */
import { useState } from 'react';
import { Box, Button, Text } from '@/kit/ui';
import { Skeleton, SkeletonLoader, SkeletonWrapper } from '@/ui/skeleton';
import { Sample, Section } from '../Section';

export function SkeletonsSection() {
  // Starts as true so that the skeletons are seen first. The third wrapper does not use it: its
  // `isLoading` is fixed, so it goes on to its timeout whatever the button does, and its retry
  // handler does nothing.
  const [isLoading, setLoading] = useState(true);

  return (
    <Section title="Skeletons">
      <Sample label="By height, by aspect ratio, by class names">
        <SkeletonLoader height={40} />
        <SkeletonLoader aspectRatio={5} />
        <Box className="flex-row gap-1">
          <Skeleton className="size-10 rounded-full" />
          <Skeleton className="h-10 flex-1" />
        </Box>
      </Sample>
      <Sample label="A section with data, an empty one, and one that never comes">
        <SkeletonWrapper holdUntilSettled isLoading={isLoading} height={40}>
          <Text className="leading-10">Legia – Lech</Text>
        </SkeletonWrapper>
        <SkeletonWrapper
          holdUntilSettled
          isEmptyData
          isLoading={isLoading}
          height={40}
          fallback={<Text className="leading-10">Brak wydarzeń</Text>}
        />
        <SkeletonWrapper isLoading onRetry={() => {}} timeout={2000} height={40} />
        <Button variant="outline" onPress={() => setLoading(!isLoading)}>
          {isLoading ? 'Finish loading' : 'Load again'}
        </Button>
      </Sample>
    </Section>
  );
}
