/*
 * Renders the status views with fixed texts, with no request behind them. A single boolean drives
 * the one view that changes, the second Status, which picks its type and title from it.
 * LoadingFailed and ErrorFallback are handed the same callback, so a retry from either shows up in
 * that Status and not in their own samples.
 */
import { useState } from 'react';
import { ErrorFallback } from '@/ui/error-boundary';
import { MailSend, NoEvents } from '@/ui/icons';
import { LoadingFailed, NoResultsView, Status, StatusPlaceholder } from '@/ui/status';
import { Sample, Section } from '../Section';

export function StatusSection() {
  const [isPending, setPending] = useState(false);
  // Flips the flag both ways: the first call turns 'error' into 'pending', the next one brings
  // 'error' back. No timer resets it, so pending lasts until another call.
  const retry = () => setPending(!isPending);

  return (
    <Section title="Status views">
      <Sample label="Status">
        <Status type="success" title="Wpłata przyjęta" subtitle="Środki są już na Twoim koncie." />
        <Status
          type={isPending ? 'pending' : 'error'}
          title={isPending ? 'Czekamy na bank' : 'Wpłata odrzucona'}
          btnActionText="Spróbuj ponownie"
          btnActionClick={retry}
        />
      </Sample>
      <Sample label="Placeholder">
        <StatusPlaceholder icon={NoEvents} title="Brak wydarzeń" subtitle="Zajrzyj tu później." />
      </Sample>
      <Sample label="No results">
        <NoResultsView
          icon={<MailSend />}
          title="Sprawdź pocztę"
          description="Wysłaliśmy Ci link do zmiany hasła."
        />
      </Sample>
      <Sample label="Loading failed">
        <LoadingFailed title="Nie udało się wczytać metod płatności" onRetry={retry} />
      </Sample>
      <Sample label="A screen that failed">
        <ErrorFallback resetErrorBoundary={retry} />
      </Sample>
    </Section>
  );
}
