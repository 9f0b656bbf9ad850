/*
 * Builds slips for tests by running small steps one after another over the initial state. Customer
 * steps call the same functions of the core that change the slip, while the steps for server
 * replies build raw messages, parse them with the schemas and apply the result. Because a step
 * receives the slip as the steps before it left it, their order matters: a reply prices only what
 * has been tapped by then.
 */
import { type BetType, decodeRefId } from '@/vocabulary';
import { setSelections, updateSelections } from '../calculation/applyReply';
import { Calculation, CalculationUpdate } from '../calculation/schemas';
import { betSlipIsSelectionBuilderSelector, betSlipRefIdsSelector } from '../selections/selectors';
import { type Tap, toggleSelection } from '../selections/toggle';
import { changeSettings } from '../slip/settings';
import { type BetSlipState, initialBetSlipState } from '../slip/state';
import { changeActiveTab } from '../slip/tabs';
import { changeMultiwinTicketsCount } from '../stake/multiwin';
import { changeStake } from '../stake/stake';
import { betSlipUpdateCombinations, toggleSelectionBanker } from '../system/combinations';
import type { WalletType } from '../vocabulary';

// The words in which the core's tests tell their stories.

export type Step = (slip: BetSlipState) => BetSlipState;
type Members = Record<string, unknown>;

export const play = (...steps: Step[]) =>
  steps.reduce((slip, step) => step(slip), initialBetSlipState);

let idCount = 0;
/**
 * The counter lives as long as the module and is not reset between tests, so a test should not
 * expect a particular id.
 */
export const newId = () => `id-${++idCount}`;

export const match = (number: number) => `of#op:match:${number}`;
/**
 * The match stands in it twice: pick(1) gives "of#op:match:1.of#op:match:1#1.1".
 */
export const pick = (number: number, market = '1', selection = '1') =>
  `${match(number)}.${match(number)}#${market}.${selection}`;

export const [A, B, C, D] = [pick(1), pick(2), pick(3), pick(4)];
/** More of A's match: the draw, the goals, and A itself without a margin. */
export const [A_DRAW, A_GOALS, A_ZERO] = [
  pick(1, '1', '2'),
  pick(1, '18#total=2.5', '12'),
  pick(1, '901'),
];
export const B_ZERO = pick(2, '901');

/**
 * Taps run in the order given, each on the slip the last one left and with a fresh id.
 */
const tapAs =
  (how: Omit<Tap, 'refId'>, refIds: string[]): Step =>
  (slip) =>
    refIds.reduce((next, refId) => toggleSelection(next, { ...how, refId }, newId()), slip);

export const tap = (...refIds: string[]) => tapAs({}, refIds);
export const tapLeg = (...refIds: string[]) => tapAs({ isBuilder: true }, refIds);
export const tapZero = (refId: string, linkedRefId: string) =>
  tapAs({ linkedRefId, isMarginZero: true }, [refId]);
export const tab =
  (type: BetType): Step =>
  (slip) =>
    changeActiveTab(slip, type);
export const wallet =
  (type: WalletType): Step =>
  (slip) =>
    changeSettings(slip, 'betSlipWalletMode', type);
export const stake =
  (text: string): Step =>
  (slip) =>
    changeStake(slip, text, newId());
export const tickets =
  (text: string): Step =>
  (slip) =>
    changeMultiwinTicketsCount(slip, text, newId());
/**
 * Passing the function straight to reduce works because it takes two parameters; a third one would
 * receive the index.
 */
export const banker =
  (...refIds: string[]): Step =>
  (slip) =>
    refIds.reduce(toggleSelectionBanker, slip);
/**
 * The zeros are placeholders. The recount reads only the sizes in the keys and fills in the real
 * numbers of bets.
 */
export const choose =
  (...keys: string[]): Step =>
  (slip) =>
    betSlipUpdateCombinations(slip, Object.fromEntries(keys.map((key) => [key, 0])));

/** The server prices every selection at 2; `changes` alters one, or with null leaves it out. */
export const priced =
  (changes: Record<string, Members | null> = {}, reply: Members = {}): Step =>
  (slip) => {
    // Only an explicit null drops a selection; one that is not named in the changes stays, with
    // its default values.
    const selections = betSlipRefIdsSelector(slip)
      .filter((refId) => changes[refId] !== null)
      .map((refId) => {
        // For a builder the changes land on the leg and on the wrapper, except that the wrapper
        // keeps its own type, totalPrice of 3.5 and selections.
        const entry = { ...wireSelection(refId), ...changes[refId] };
        return betSlipIsSelectionBuilderSelector(refId)(slip)
          ? { ...entry, type: 'builder', totalPrice: 3.5, selections: [entry] }
          : entry;
      });
    return setSelections(
      slip,
      Calculation.parse({ ...figures(slip), type: 'R_CALCULATE', selections, ...reply }),
    );
  };

export const updated =
  (changes: Record<string, Members> = {}, reply: Members = {}): Step =>
  (slip) => {
    // Unlike a full pricing, this sends only the selections named in the changes, so without
    // arguments the list is empty.
    const selections = Object.entries(changes).map(([refId, change]) => ({
      ...wireSelection(refId),
      ...change,
    }));
    return updateSelections(
      slip,
      CalculationUpdate.parse({
        ...figures(slip),
        type: 'R_CALCULATE_UPDATE',
        selections,
        ...reply,
      }),
    );
  };

/**
 * The subscription id is that of the slip at the moment the step runs, so the reply counts as
 * current unless a test passes another id in the reply, which is spread last.
 */
const figures = (slip: BetSlipState) => ({
  subscriptionId: slip.betSlipSubId,
  errors: null,
  total: { totalPrice: 7, totalStake: 10, potentialReturn: 61.6, potentialReturnAfterTax: 61.6 },
});

/**
 * The names and the market type are the same for whatever refId is given, even a pick from another
 * market; a test that depends on them must pass its own.
 */
export const wireSelection = (refId: string) => ({
  type: 'default',
  ...decodeRefId(refId),
  price: 2,
  totalPrice: 2,
  sportId: '1',
  sportNodeId: 'pilka_nozna',
  competitionId: 'op:tournament:202',
  eventName: { name: 'Spark vs. Thunder', localizedName: { pl: 'Iskra vs. Grom' } },
  fantasy: false,
  date: '2030-01-01T18:05:00Z',
  live: false,
  marketTypeId: '1',
  marketName: '1X2',
  selectionName: 'Iskra',
  selectionStatus: 'OPEN',
});
