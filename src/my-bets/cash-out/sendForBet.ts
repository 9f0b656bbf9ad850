import { judgeFailure } from '@/app/account';
import type { Outcome } from '@/app/money';
import type { MyBetSlip } from '../model/schemas';
import { getMyBet, useMyBetsStore } from '../model/store';

/** How much later than the answer the socket may report the same outcome. */
const SOCKET_LAG_MS = 2000;

interface BetRequest<Answer> {
  myBetId: string;
  send: () => Promise<Outcome<Answer>>;
  /** The outcome that can be read from the bet. `failure` is the answer, if one has come. */
  judge: (slip: MyBetSlip, failure?: Outcome<Answer>) => Outcome<Answer> | undefined;
}

/** The socket may tell first how a request about a bet has ended, or alone: answers get lost. */
export function sendForBet<Answer>({ myBetId, send, judge }: BetRequest<Answer>) {
  return new Promise<Outcome<Answer>>((resolve) => {
    let failure: Outcome<Answer> | undefined;

    function end(outcome: Outcome<Answer>) {
      stopWatching();
      resolve(outcome);
    }

    function look() {
      const slip = getMyBet(myBetId);
      const outcome = slip && judge(slip, failure);
      if (outcome) end(outcome);
    }

    const stopWatching = useMyBetsStore.subscribe(look);
    void send()
      .catch(judgeFailure)
      .then((answer) => {
        const isClear = answer.status === 'refused' && answer.reason !== 'other';
        if (answer.status === 'done' || isClear) return end(answer);
        failure = answer;
        setTimeout(() => end(answer), SOCKET_LAG_MS);
        look();
      });
  });
}
