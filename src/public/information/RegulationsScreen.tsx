/*
 * Lists the operator's documents as cards that link to their files. The query's state selects the
 * view: an error with a retry button, a skeleton, the cards, or a notice that there are none.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { Box, Text } from '@/kit/ui';
import { type Regulation, useRegulations } from '@/session/documents';
import { NoResultsFound } from '@/ui/icons';
import { Link } from '@/ui/link';
import { SkeletonWrapper, Skeletons } from '@/ui/skeleton';
import { LoadingFailed, NoResultsView } from '@/ui/status';

/**
 * Five minutes, or 300,000 milliseconds, during which documents already loaded count as fresh.
 */
const STALE_MS = 5 * 60_000;

/** The operator's public documents, each a link to its file. */
export function RegulationsScreen() {
  const { t } = useRazoruzuTranslation();
  const { data, isLoading, isLoadingError, refetch } = useRegulations({ staleTime: STALE_MS });
  // Entries without a file address are dropped, as their card would have nothing to open. This
  // runs on every render, also while loading or after a failure, so data has to be an object even
  // then.
  const documents = Object.values(data).filter(({ pdfUrl }) => pdfUrl);

  // Checked before the list, since a failed loading would otherwise look like an operator without
  // documents.
  if (isLoadingError)
    return (
      <LoadingFailed
        title={t('vm_core:core.legal.loadingFailed')}
        icon={<NoResultsFound height={66} width={66} />}
        onRetry={refetch}
        className="px-4 py-10"
      />
    );
  // The choice between cards and notice is made inside the skeleton wrapper, because the list of
  // documents can be empty simply because loading has not ended.
  return (
    <Box className="grow px-2 pt-4 pb-6 md:px-0 md:pt-6">
      <SkeletonWrapper
        holdUntilSettled
        isLoading={isLoading}
        layoutSkeleton={<Skeletons className="gap-3 p-0" number={8} skeletonClassName="h-[65px]" />}
      >
        {documents.length > 0 ? (
          <Box className="gap-3">
            {documents.map((document) => (
              <DocumentCard key={document.definitionId} document={document} />
            ))}
          </Box>
        ) : (
          <NoDocuments />
        )}
      </SkeletonWrapper>
    </Box>
  );
}

/**
 * The whole card is the link, so a press on either the document's name or its file name opens the
 * file.
 */
function DocumentCard({ document }: { document: Regulation }) {
  return (
    <Link href={document.pdfUrl} target="_blank" testID={`${document.name}-link`}>
      <Box className="gap-2 rounded-sm bg-card p-4">
        <Text className="text-md font-semibold text-base-100">{document.name}</Text>
        <Text className="text-md underline">{document.pdfName}</Text>
      </Box>
    </Link>
  );
}

/**
 * Shown both when no documents came and when none of those that came has a file.
 */
function NoDocuments() {
  const { t } = useRazoruzuTranslation();
  return (
    <Box className="grow justify-center py-10">
      <NoResultsView
        icon={<NoResultsFound height={66} width={66} />}
        title={t('vm_core:core.legal.noResults')}
        testID="no-regulations-list-view"
      />
    </Box>
  );
}
