import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { Box } from '@/kit/ui';

export function Page({ children }: { children: ReactNode }) {
  return (
    <Box className="flex-1 bg-background">
      <ScrollView testID="workbench-page" keyboardShouldPersistTaps="handled">
        {children}
      </ScrollView>
    </Box>
  );
}
