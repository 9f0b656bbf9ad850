/*
 * Shows texts whose links and styling are supplied separately from the sentence. In the first
 * sample the number in each |ANCHOR:n| marker selects the entry of the same number in links, and
 * the three entries differ in carrying an address, a callback or only words. Tags work in a
 * similar way, with the tag name selecting an element from components.
 */
import { showToast } from '@/kit/toasts';
import { Text } from '@/kit/ui';
import { RazoruzuTrans, TextWithLinks } from '@/ui/text';
import { Sample, Section } from '../Section';

const confirm = () => showToast.success('Gotowe');

export function TextsSection() {
  // The i18nKey below sits in braces because a quoted JSX attribute does not process escapes: its
  // \n would stay a backslash and an n instead of a line break.
  return (
    <Section title="Texts with links and tags">
      <Sample label="An outside address, a callback, plain words">
        <TextWithLinks
          text="Akceptuję |ANCHOR:0|, |ANCHOR:1| oraz |ANCHOR:2|."
          links={{
            0: { text: 'regulamin', url: 'https://example.com/' },
            1: { text: 'politykę prywatności', callback: confirm },
            2: { text: 'zasady odpowiedzialnej gry' },
          }}
        />
      </Sample>
      <Sample label="An action with a countdown">
        <TextWithLinks
          text="Kod nie dotarł? |ANCHOR:0"
          links={{
            0: {
              text: 'Wyślij ponownie',
              action: {
                callback: confirm,
                disableOnCallback: { duration: 10, initialDisable: true },
              },
            },
          }}
        />
      </Sample>
      <Sample label="Tags">
        <Text className="text-card-foreground">
          <RazoruzuTrans
            i18nKey={'Dodaj <b>2 zdarzenia</b>,\n<other>aby zagrać</other> bez podatku.'}
            components={{ b: <Text className="font-bold text-primary" /> }}
          />
        </Text>
      </Sample>
    </Section>
  );
}
