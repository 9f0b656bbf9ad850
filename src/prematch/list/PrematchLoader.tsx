import { useRazoruzuTranslation } from '@/app/i18n';
import { reconnect } from '@/kit/network';
import { Box } from '@/kit/ui';
import type { IconComponent } from '@/ui/icons';
import { Skeletons, SkeletonWrapper } from '@/ui/skeleton';
import { NoResultsView, useOfferAction } from '@/ui/status';
import { usePrematchParams } from './PrematchParamsProvider';
import { PrematchWrapper } from './PrematchWrapper';

export interface EmptyView {
  /** Translation keys. */
  title: string;
  description: string;
  Icon: IconComponent;
  /** Nothing can be done here: a button leads to all sports. */
  leadsToOffer?: boolean;
  testID?: string;
}

interface Props {
  isLoading: boolean;
  isEmptyData: boolean;
  hasFailed?: boolean;
  /** Without it the feeds are asked for all that is on screen. */
  onRetry?: () => void;
  empty: EmptyView;
  /** The height of the rows to come, as a class. */
  rowClassName?: string;
}

/** In a list's place: skeleton rows, and then what the rule for all lists says. */
export function PrematchLoader({
  empty,
  rowClassName = 'h-10',
  onRetry = reconnect,
  ...state
}: Props) {
  return (
    <PrematchWrapper>
      <SkeletonWrapper
        {...state}
        onRetry={onRetry}
        fallback={<PrematchEmpty {...empty} />}
        layoutSkeleton={
          <Skeletons number={5} className="gap-1 p-0 pt-1" skeletonClassName={rowClassName} />
        }
      />
    </PrematchWrapper>
  );
}

export function PrematchEmpty({
  title,
  description,
  Icon,
  leadsToOffer,
  testID = 'NoContentIconView',
}: EmptyView) {
  const { t } = useRazoruzuTranslation();
  const seeOffer = useOfferAction();
  if (usePrematchParams().mode === 'DESKTOP_LEFT_PANEL') return null;
  return (
    <Box className="px-4 py-8">
      <NoResultsView
        testID={testID}
        icon={<Icon />}
        title={t(title)}
        description={t(description)}
        action={leadsToOffer ? seeOffer : undefined}
      />
    </Box>
  );
}
