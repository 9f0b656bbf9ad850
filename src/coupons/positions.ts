import type { PositionDraft } from './coupon';

interface Names {
  marketName: string;
  selectionName: string;
}

type Leg = Names &
  Pick<
    PositionDraft,
    'positionId' | 'status' | 'factorValue' | 'eventId' | 'eventDate' | 'sportTypeId' | 'iconUrl'
  > & { eventName: string };

/** One leg of a bet, under the chat's names. */
export const couponPosition = ({
  eventName,
  marketName,
  selectionName,
  ...facts
}: Leg): PositionDraft => ({
  ...facts,
  eventTitle: eventName,
  blockTitle: eventName,
  outcomeGroupTitle: marketName,
  outcomeTitle: selectionName,
  outcomeId: '',
  additionalValue: '',
  sportTypeTitle: '',
});

/** Makes a position that of a bet builder, which lists its legs instead of naming one market. */
export const couponBuilderLegs = (legs: (Names & { status: number; stakeId: string })[]) => ({
  outcomeGroupTitle: '',
  outcomeTitle: '',
  betBuilderStakes: legs.map(({ marketName, selectionName, status, stakeId }) => ({
    periodName: marketName,
    outcomeGroupTitle: '',
    outcomeTitle: selectionName,
    argument: '',
    status,
    stakeId,
  })),
});
