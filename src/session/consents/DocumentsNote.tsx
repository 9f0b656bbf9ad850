import { TextWithLinks } from '@/ui/text';
import { createThemedStyles } from '@/ui/theme';
import { useRegulations } from '../documents';

interface DocumentsNoteProps {
  /** A translation key. The text has a place for each link, by its number from 0. */
  text: string;
  links: { text: string; container: string }[];
  testID: string;
}

/** Small print that leads to the documents it names. They are plain words until they have loaded. */
export function DocumentsNote({ text, links, testID }: DocumentsNoteProps) {
  const { data: documents } = useRegulations();
  const styles = useStyles();
  const linked = Object.fromEntries(
    links.map((link, place) => [
      place,
      { text: link.text, url: documents[link.container]?.pdfUrl },
    ]),
  );
  return <TextWithLinks text={text} links={linked} textStyle={styles.print} testID={testID} />;
}

const useStyles = createThemedStyles(({ colors, fonts, letterScale }) => ({
  print: {
    ...fonts.bodyMedium,
    fontWeight: '400',
    lineHeight: 16 * letterScale,
    color: colors.gray1,
  },
}));
