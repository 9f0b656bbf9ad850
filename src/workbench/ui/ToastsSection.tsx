/*
 * Offers a button for each toast type and, below, two Toast components rendered directly in the
 * page. The buttons come from a table of functions, so adding an entry there is enough to get
 * another button. Links in a message follow the |ANCHOR:n| numbering, both in the string given to
 * showToast and in TextLink.
 */
import { showToast } from '@/kit/toasts';
import { Box, Button } from '@/kit/ui';
import { TextLink } from '@/ui/text';
import { Toast } from '@/ui/toast';
import { Sample, Section } from '../Section';

/**
 * Stands for slow work: the promise resolves after 2000 ms and never rejects, which gives the
 * link's loading state time to show.
 */
const retry = () => new Promise((resolve) => setTimeout(resolve, 2000));

/**
 * Each value is a function, so nothing is shown while the module loads. The key serves as button
 * label and test id: 'info' gives 'show-toast-info'.
 */
const SAMPLE_TOASTS = {
  success: () => showToast.success('Zmiany zostały zapisane.'),
  info: () => showToast.info('Kurs zmienił się z 1.85 na 1.92.', { title: 'Zmiana kursu' }),
  warning: () =>
    showToast.warning('Nie udało się wysłać dokumentu.', {
      links: {
        0: { text: 'Ponów', action: { callback: retry, showLoading: true }, hideOnPress: true },
      },
    }),
  error: () =>
    showToast.error('Coś poszło nie tak. Spróbuj ponownie później lub wróć na |ANCHOR:0|.', {
      links: { 0: { text: 'stronę główną', href: '/', hideOnPress: true } },
    }),
};

export function ToastsSection() {
  return (
    <Section title="Toasts">
      <Box className="flex-row flex-wrap gap-2">
        {Object.entries(SAMPLE_TOASTS).map(([type, show]) => (
          <Button key={type} variant="outline" onPress={show} testID={`show-toast-${type}`}>
            {type}
          </Button>
        ))}
      </Box>
      <Sample label="In place, as a notice">
        <Toast title="Zdjęcie dokumentu" message="Wszystkie rogi muszą być widoczne." />
        <Toast
          type="warning"
          message={
            <TextLink
              text="Aby wypłacić środki, |ANCHOR:0| i potwierdź swoją tożsamość."
              links={{ 0: { text: 'przejdź do profilu', href: '/profile' } }}
            />
          }
        />
      </Sample>
    </Section>
  );
}
