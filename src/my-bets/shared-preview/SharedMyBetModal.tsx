/*
 * Turns the outcome of loading a shared bet into the content of a modal: the bet's details, or an
 * error panel. The provider carries the slip itself, while the details item receives only its id.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { Modal } from '@/ui/modal';
import { MyBetDetailsItem } from '../card/MyBetDetailsItem';
import { MyBetsPropsProvider } from '../model/MyBetsProps';
import { BetSlipCouponError } from './BetSlipCouponError';
import type { SharedBetOutcome } from './sharedBet';

/**
 * The keys are the outcome types other than SUCCESS, so `outcome.type` can index this table
 * directly; a new failure type needs an entry here.
 */
const FAILURES = {
  NO_DATA: {
    title: 'sb_myBets:couponNotFoundTitle',
    description: 'sb_myBets:couponWasNotFoundText',
    testID: 'sharedMyBetNotFound',
  },
  ERROR: {
    title: 'sb_myBets:couponFetchingErrorTitle',
    description: 'sb_myBets:couponFetchingErrorText',
    testID: 'sharedMyBetError',
  },
} as const;

interface Props {
  outcome: SharedBetOutcome;
  onRetry: () => Promise<unknown>;
}

export function SharedMyBetModal({ outcome, onRetry }: Props) {
  const { t } = useRazoruzuTranslation();
  // Only ERROR passes the retry on. For NO_DATA the panel gets undefined and leaves that button
  // out.
  const content =
    outcome.type === 'SUCCESS' ? (
      <MyBetsPropsProvider sharedBet={outcome.slip}>
        <MyBetDetailsItem myBetId={outcome.slip.entityId} style={{ padding: 16 }} />
      </MyBetsPropsProvider>
    ) : (
      <BetSlipCouponError
        title={t(FAILURES[outcome.type].title)}
        description={t(FAILURES[outcome.type].description)}
        testID={FAILURES[outcome.type].testID}
        onRetry={outcome.type === 'ERROR' ? onRetry : undefined}
      />
    );

  return <Modal header={t('sb_myBets:sharedCoupon')} contentClassName="p-0" content={content} />;
}
