import { useState } from 'react';
import { cn } from '@/kit/styles';
import { Box, Text } from '@/kit/ui';
import { VisibilityToggle } from '../sensitive-text';
import { ValuePlace } from './DataPreview';
import { DataPreviewHeader } from './texts';

export interface DataPreviewColumn {
  /** Finished texts. */
  header: string;
  value?: string;
  testID: string;
  /** Masked until its eye is pressed. */
  sensitiveData?: boolean;
}

/** Labelled values side by side, each in an equal share of the width. */
export function DataPreviewRow({ columns }: { columns: readonly DataPreviewColumn[] }) {
  return (
    <Box className="flex-row gap-4">
      {columns.map((column) => (
        <Column key={column.testID} {...column} />
      ))}
    </Box>
  );
}

function Column({ header, value = '', testID, sensitiveData = false }: DataPreviewColumn) {
  const [isMasked, setMasked] = useState(sensitiveData);

  return (
    <Box className="flex-1 gap-1">
      <DataPreviewHeader>{header}</DataPreviewHeader>
      <ValuePlace isLoading={!value}>
        <Box className={cn('flex-row items-center gap-2', sensitiveData && '-my-0.5')}>
          {isMasked ? (
            <Text className="shrink" testID="data-preview-sensitive">
              {'*'.repeat(value.length)}
            </Text>
          ) : (
            <Text className="min-w-0 shrink" testID={`data-preview-row-value-${testID}`}>
              {value}
            </Text>
          )}
          {sensitiveData && (
            <VisibilityToggle
              isVisible={!isMasked}
              onToggle={() => setMasked(!isMasked)}
              label={header}
              testID="datapreview-value-switch"
            />
          )}
        </Box>
      </ValuePlace>
    </Box>
  );
}
