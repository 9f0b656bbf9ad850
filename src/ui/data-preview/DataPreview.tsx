import type { ReactNode } from 'react';
import { Box } from '@/kit/ui';
import { SkeletonWrapper } from '../skeleton';
import { DataPreviewHeader, DataPreviewValue } from './texts';

interface DataPreviewProps {
  /** Finished texts. */
  header: string;
  value?: string;
  testID: string;
}

/** A labelled value. While it is unknown a placeholder stands for it, for a few seconds. */
export function DataPreview({ header, value, testID }: DataPreviewProps) {
  return (
    <Box className="gap-1">
      <DataPreviewHeader testID={testID}>{header}</DataPreviewHeader>
      <ValuePlace isLoading={!value}>
        <DataPreviewValue testID={testID}>{value}</DataPreviewValue>
      </ValuePlace>
    </Box>
  );
}

/** Keeps a line free also for a value that never comes. */
export function ValuePlace(props: { isLoading: boolean; children: ReactNode }) {
  return (
    <Box className="min-h-5">
      <SkeletonWrapper {...props} height={20} wrapperStyle={{ minWidth: 100 }} />
    </Box>
  );
}
