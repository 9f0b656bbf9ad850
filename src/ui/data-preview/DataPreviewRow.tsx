/*
 * Lays out labelled values in columns, where a value is one text or several stacked under the same
 * label. Each column remembers for itself whether its sensitive value is revealed. It counts as
 * loading when the row does, and also while none of its texts holds anything.
 */
import { useState } from 'react';
import { cn } from '@/kit/styles';
import { Box, Text } from '@/kit/ui';
import { VisibilityToggle } from '../sensitive-text';
import { ValuePlace } from './DataPreview';
import { DataPreviewHeader } from './texts';

interface DataPreviewColumn {
  /** Finished texts. */
  header: string;
  value?: string | readonly string[];
  /**
   * Also the key of the column, so it must be unique within the row. A changed one mounts the
   * column anew and masks its value again.
   */
  testID: string;
  /** Masked until its eye is pressed. */
  sensitiveData?: boolean;
}

interface DataPreviewRowProps {
  columns: readonly DataPreviewColumn[];
  /** What is known of the values may still change. */
  isLoading?: boolean;
}

/** Labelled values side by side, each in an equal share of the width. */
export function DataPreviewRow({ columns, isLoading = false }: DataPreviewRowProps) {
  return (
    <Box className="flex-row gap-4">
      {columns.map((column) => (
        <Column key={column.testID} {...column} isLoading={isLoading} />
      ))}
    </Box>
  );
}

function Column({
  header,
  value = '',
  testID,
  sensitiveData = false,
  isLoading,
}: DataPreviewColumn & { isLoading: boolean }) {
  const [isRevealed, setRevealed] = useState(false);
  // While masked, the texts carry a shared test ID in place of the column's own. The mask keeps
  // the length: "AB12" shows as "****".
  const isMasked = sensitiveData && !isRevealed;
  const texts = [value].flat();
  // Sets the test IDs apart: a list numbers its texts from "-0", even when it holds just one, and
  // a plain string gets no number.
  const isList = typeof value !== 'string';

  return (
    <Box className="flex-1 gap-1">
      <DataPreviewHeader>{header}</DataPreviewHeader>
      <ValuePlace isLoading={isLoading || !texts.some(Boolean)}>
        <Box className={cn('flex-row items-center gap-2', sensitiveData && '-my-0.5')}>
          <Box className="min-w-0 shrink">
            {texts.map((text, place) => (
              <Text
                key={place}
                testID={
                  (isMasked ? 'data-preview-sensitive' : `data-preview-row-value-${testID}`) +
                  (isList ? `-${place}` : '')
                }
              >
                {isMasked ? '*'.repeat(text.length) : text}
              </Text>
            ))}
          </Box>
          {sensitiveData && (
            <VisibilityToggle
              isVisible={!isMasked}
              onToggle={() => setRevealed(!isRevealed)}
              label={header}
              testID="datapreview-value-switch"
            />
          )}
        </Box>
      </ValuePlace>
    </Box>
  );
}
