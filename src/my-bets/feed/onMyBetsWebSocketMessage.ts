import { z } from 'zod';
import { checkSession } from '@/app/account';
import { isRecord, ownValue, parseOrReport } from '@/kit/data';
import { LooseMatchInfo } from '@/offer/records';
import { CashoutOffer, MyBetSlip } from '../model/schemas';
import {
  endEmptyAnswer,
  pushMyBetItem,
  updateMyBetEvent,
  updateMyBetItem,
  updateMyBetItemCashout,
  useMyBetsStore,
} from '../model/store';

export const MY_BETS_SOCKET_NAME = 'MyBetsWebSocket';

const SetMessage = z.object({
  subscriptionId: z.string().nullish(),
  total: z.number().catch(0),
  betSlip: z.looseObject({}).nullish(),
});

const UpdateMessage = z.object({
  betSlip: z.looseObject({ entityId: MyBetSlip.shape.entityId }),
});

const EventUpdateMessage = z.object({
  eventId: z.string(),
  sportEventUpdate: z.object({ type: z.literal('match-info-updated'), matchInfo: LooseMatchInfo }),
});

const OddsUpdateMessage = z.object({
  betSlipWithCashoutOffer: z.object({
    entityId: MyBetSlip.shape.entityId,
    bet: z.object({ cashoutOffer: CashoutOffer }),
  }),
});

/** Only a "SET" belongs to one question. Changes apply to whatever bets are stored. */
const HANDLERS: Record<string, (message: unknown) => void> = {
  SET: when(SetMessage, handleSet),
  UPDATE: when(UpdateMessage, ({ betSlip }) => updateMyBetItem(betSlip.entityId, betSlip)),
  EVENT_UPDATE: when(EventUpdateMessage, ({ eventId, sportEventUpdate }) =>
    updateMyBetEvent(eventId, sportEventUpdate.matchInfo),
  ),
  ODDS_UPDATE: when(OddsUpdateMessage, ({ betSlipWithCashoutOffer: { entityId, bet } }) =>
    updateMyBetItemCashout(entityId, bet.cashoutOffer),
  ),
};

export function onMyBetsWebSocketMessage(message: unknown) {
  if (isRecord(message)) ownValue(HANDLERS, String(message.type))?.(message);
}

function handleSet({ subscriptionId, total, betSlip }: z.infer<typeof SetMessage>) {
  if (subscriptionId && subscriptionId !== useMyBetsStore.getState().activeSubscriptionId) return;
  const isEmpty = !betSlip || Object.keys(betSlip).length === 0;
  if (isEmpty) {
    endEmptyAnswer();
    // The server answers in the same way when the session has ended, so the account platform is
    // asked.
    void checkSession();
  } else pushMyBetItem(parseOrReport(MyBetSlip, betSlip, MY_BETS_SOCKET_NAME), total);
}

/** The server sends more kinds of update than the app uses: one that does not fit is no fault. */
function when<S extends z.ZodType>(schema: S, handle: (message: z.output<S>) => void) {
  return (message: unknown) => {
    const result = schema.safeParse(message);
    if (result.success) handle(result.data);
  };
}
