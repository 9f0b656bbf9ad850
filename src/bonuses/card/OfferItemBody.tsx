/*
 * Turns the conditions of an offer into labelled rows. Each value is formatted or translated first
 * and then given to OfferRow, which drops the row if nothing is left. The tab decides the top of
 * the list: a queued offer shows only the total to wager, others show their progress, and the
 * history adds the status.
 */
import { DATE_FORMATS, formatOdds, getCurrencyFormat, useDateFormats } from '@/app/format';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useSportHierarchyDetails } from '@/hierarchy';
import { Box } from '@/kit/ui';
import type { OfferItem } from '../model/offerItem';
import { OFFER_TABS, type OfferTab } from '../model/vocabulary';
import { OfferItemProgressBar } from './OfferItemProgressBar';
import { OfferRow, StatusRow } from './OfferRow';
import { getWagering } from './wagering';

/** The kinds of bets and events, as the offer names them. */
const TYPE_NAMES: Record<string, string> = {
  Single: 'sb_betSlip:single',
  Accumulator: 'sb_betSlip:accumulator',
  System: 'sb_betSlip:system',
  Prematch: 'vm_common:account.bonuses.item.types.prematch',
  Live: 'sb_base:live',
  'Special/Outright': 'vm_common:account.bonuses.item.types.special',
  BetBuilder: 'vm_common:account.bonuses.item.types.betBuilder',
};

/** A condition that is not set stays unwritten, and then has no row. */
const written = (value: number | null | undefined, write: (value: number) => string) =>
  typeof value === 'number' ? write(value) : undefined;

interface Props {
  offer: OfferItem;
  /** Where the offer stands decides what there is to say of it. */
  tab: OfferTab;
}

/** The conditions of an offer, and how far the customer has come with it. */
export function OfferItemBody({ offer, tab }: Props) {
  const { t } = useRazoruzuTranslation();
  const { getFormattedDate } = useDateFormats();
  // An offer may come without conditions, so each read below is optional and its row falls away.
  const conditions = offer.betSlipConditions;
  // A second source for the lowest odds and the number of outcomes, used only where the direct
  // field is null or undefined. A direct 0 still wins.
  const outcomes = conditions?.minOutcomesWithMinOdds;

  // Takes the joined names from transformOfferItem apart again, so both must use the same ", ". A
  // code without a name, as in "Single, 7", is handed to t as it stands.
  const translateTypes = (names?: string) =>
    names
      ?.split(', ')
      .map((name) => t(TYPE_NAMES[name] ?? name))
      .join(', ');
  // A missing time or 0 comes back unchanged. The rows therefore add "|| undefined", as OfferRow
  // would print a 0.
  const toDateText = (instantMs?: number | null) =>
    instantMs && getFormattedDate(instantMs, DATE_FORMATS.FORMAT_DAY_MONTH_YEAR_HH_MM);

  // Mind the field names: betSlipEventTypes holds the kinds of bets and betSlipTypes the kinds of
  // events.
  return (
    <Box className="gap-4">
      {tab === OFFER_TABS.HISTORY && <StatusRow status={offer.offerStatus ?? ''} />}
      {tab === OFFER_TABS.QUEUE ? (
        <OfferRow
          label={t('vm_common:account.bonuses.item.totalToWager')}
          value={written(offer.totalToWager, getCurrencyFormat)}
          isMoney
        />
      ) : (
        <Wagering offer={offer} />
      )}
      <SportsRow sportIds={offer.betSlipEventSports} />
      <OfferRow
        label={t('vm_common:account.bonuses.item.minStake')}
        value={written(conditions?.slipMinStake, getCurrencyFormat)}
        isMoney
      />
      <OfferRow
        label={t('vm_common:account.bonuses.item.outcomeMinOdds')}
        value={written(conditions?.outcomeMinOdds ?? outcomes?.minOdds, formatOdds)}
      />
      <OfferRow
        label={t('vm_common:account.bonuses.item.combinationMinOdds')}
        value={written(conditions?.combinationMinOdds, formatOdds)}
      />
      <OfferRow
        label={t('vm_common:account.bonuses.item.slipBetTypes')}
        value={translateTypes(offer.betSlipEventTypes)}
      />
      <OfferRow
        label={t('vm_common:account.bonuses.item.eventTypes')}
        value={translateTypes(offer.betSlipTypes)}
      />
      <OfferRow
        label={t('vm_common:account.bonuses.item.combinationMinNumberOfOutcomes')}
        value={conditions?.combinationMinNumberOfOutcomes ?? outcomes?.minNumberOfOutcomes}
      />
      <OfferRow
        label={t('vm_common:account.bonuses.item.dateFrom')}
        value={toDateText(offer.activationTime) || undefined}
      />
      <OfferRow
        label={t('vm_common:account.bonuses.item.dateTo')}
        value={toDateText(offer.validTo) || undefined}
      />
    </Box>
  );
}

function Wagering({ offer }: { offer: OfferItem }) {
  const { t } = useRazoruzuTranslation();
  // With 200 to wager and 150 left this gives "50 / 200" in the row, before formatting, and 25 on
  // the bar.
  const { wagered, total, percent } = getWagering(offer);
  const label = t('vm_common:account.bonuses.item.cashFlow');
  return (
    <>
      <OfferRow
        label={label}
        value={[wagered, total].map((amount) => getCurrencyFormat(amount)).join(' / ')}
        isMoney
      />
      <OfferItemProgressBar label={label} percent={percent} />
    </>
  );
}

function SportsRow({ sportIds = '' }: { sportIds?: string }) {
  const { t } = useRazoruzuTranslation();
  const { findEntryNameByProperty } = useSportHierarchyDetails();
  // Ids for which no name is found are dropped. If none remains, the row speaks of multiple sports
  // instead of vanishing.
  const names = sportIds
    .split(', ')
    .map((id) => findEntryNameByProperty('sportId', id))
    .filter(Boolean);
  return (
    <OfferRow
      label={t('vm_common:account.bonuses.item.sports')}
      value={names.join('\n') || t('vm_common:account.bonuses.rules.multipleSports')}
    />
  );
}
