/*
 * Shows the odds button in its states, with prices that keep moving so that the up and down marks
 * can be seen. One drift value feeds every moving price: it is added to one base and taken from
 * another. Each button sits in a toggle that remembers whether it is selected, so the price
 * changes do not undo a press.
 */
import { useEffect, useState } from 'react';
import { Box } from '@/kit/ui';
import { OddsButton, type OddsButtonProps } from '@/ui/odds-button';
import { Sample, Section } from '../Section';

const FILL = { flex: 1 };

export function OddsButtonSection() {
  const drift = useDrift();
  // With the drift running from 0 to 9.99, this price goes from 2.10 up to 12.09 and the falling
  // one from 13.50 down to 3.51, so neither reaches zero.
  const rising = 2.1 + drift;
  const falling = 13.5 - drift;

  return (
    <Section title="Odds button">
      <Row
        label="Normal, on the slip, locked, blocked"
        buttons={[
          { odds: 2.1 },
          { odds: 3.45, active: true },
          { isLocked: true },
          { isBlocked: true },
        ]}
      />
      <Row
        label="Price up, price down, and both on the slip"
        buttons={[
          { odds: rising },
          { odds: falling },
          { odds: rising, active: true },
          { odds: falling, active: true },
        ]}
      />
      <Row
        label="With a name"
        buttons={[
          { odds: rising, additionalText: 'Jagiellonia Białystok' },
          { odds: 3.3, additionalText: 'Remis', active: true },
          { odds: falling, additionalText: 'Legia' },
        ]}
      />
      <Row
        label="Narrow"
        buttons={[rising, falling, 1.01, 101, 25].map((odds) => ({
          odds,
          buttonStyle: { width: 56 },
        }))}
      />
    </Section>
  );
}

/**
 * Keyed by index because the order is fixed while the prices change; a key made from the price
 * would remount the button each second and lose its toggled state.
 */
function Row({ label, buttons }: { label: string; buttons: OddsButtonProps[] }) {
  return (
    <Sample label={label}>
      <Box className="flex-row gap-1">
        {buttons.map((props, index) => (
          <Toggle key={index} {...props} />
        ))}
      </Box>
    </Sample>
  );
}

/**
 * `FILL` comes before the spread, so a row's own `buttonStyle` replaces it, as the 56-wide buttons
 * do. `active` and `onPress` come after it, so the local state wins.
 */
function Toggle({ active = false, ...props }: OddsButtonProps) {
  // The prop only sets the starting state; later changes to it are ignored.
  const [isActive, setActive] = useState(active);
  return (
    <OddsButton
      buttonStyle={FILL}
      {...props}
      active={isActive}
      onPress={() => setActive(!isActive)}
    />
  );
}

/** Moves often enough for the arrows never to go. */
function useDrift() {
  const [steps, setSteps] = useState(0);
  useEffect(() => {
    // The updater form is needed because the effect runs once and would otherwise keep seeing the
    // first count. After 999 the count returns to 0, and for that one step the prices jump the
    // other way.
    const timer = setInterval(() => setSteps((count) => (count + 1) % 1000), 1000);
    return () => clearInterval(timer);
  }, []);
  return steps / 100;
}
