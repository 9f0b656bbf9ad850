import { setUpDevice } from '../src/testing/setup/device';
import type { Figure } from './figure';

// Loaded late, because the app reads its settings as it loads.
const benches: Record<string, () => Promise<Figure[]>> = {
  feed: () => require('./feed').measureFeed(),
  interpreted: () => require('./feedInterpreted').measureFeedInterpreted(),
  slip: () => require('./slip').measureSlip(),
  sheet: () => require('./slipSheet').measureSlipSheet(),
  start: () => require('./start').measureStart(),
  home: () => require('./home').measureHome(),
  tips: () => require('./homeTips').measureHomeTips(),
  markets: () => require('./markets').measureMarkets(),
  live: () => require('./live').measureLive(),
  competition: () => require('./competition').measureCompetition(),
};

async function run(asked: string[]) {
  await setUpDevice();
  for (const [benchName, measure] of Object.entries(benches)) {
    if (asked.length > 0 && !asked.includes(benchName)) continue;
    for (const { name, value, goal } of await measure()) {
      console.log([name, Number(value.toFixed(2)), goal].join('\t'));
    }
  }
  process.exit(0);
}

void run(process.argv.slice(2));
