import { BetSlipPlaceProvider } from '@/betslip/model';
import { UnifiedOfferWebSocketProvider } from '@/offer/popular';
import { Section } from '../Section';
import { BenchOdds } from './BenchOdds';
import { BenchPlacing } from './BenchPlacing';
import { BenchTotals } from './BenchTotals';

/** The slip's model by hand: real odds, the server's calculation, a real bet. Sign in first. */
export function SlipBench() {
  return (
    <Section title="Bet slip">
      <UnifiedOfferWebSocketProvider>
        <BenchOdds />
      </UnifiedOfferWebSocketProvider>
      <BenchTotals />
      <BetSlipPlaceProvider>
        <BenchPlacing />
      </BetSlipPlaceProvider>
    </Section>
  );
}
