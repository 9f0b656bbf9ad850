import { Box, Text } from '@/kit/ui';

/** The body of a modal that explains something in a few paragraphs. */
export function Paragraphs({ texts }: { texts: string[] }) {
  return (
    <Box className="gap-4">
      {texts.map((text) => (
        <Text key={text} className="leading-5.5 text-muted-foreground">
          {text}
        </Text>
      ))}
    </Box>
  );
}
