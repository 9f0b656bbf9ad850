import { Fragment, useState, type ReactElement } from 'react';
import { createRequiredContext } from '../hooks';

interface Position {
  currentKey: string;
  previousKey?: string;
}

interface StepperAccess extends Position {
  /** Ignores a key that is no step. */
  goTo: (key: string) => void;
  /** Returns to the step shown before; the history is one step deep. */
  goBack: () => void;
}

const [StepperContext, useStepper] = createRequiredContext<StepperAccess>('Stepper');

export { useStepper };

/** Mounts one step at a time, the first one first. What must outlive a step stands around it. */
export function Stepper({ steps }: { steps: Record<string, ReactElement> }) {
  const keys = Object.keys(steps);
  const [position, setPosition] = useState<Position>({ currentKey: keys[0] ?? '' });

  const goTo = (key: string) =>
    setPosition((now) =>
      keys.includes(key) ? { currentKey: key, previousKey: now.currentKey } : now,
    );

  const goBack = () =>
    setPosition((now) =>
      now.previousKey !== undefined && keys.includes(now.previousKey)
        ? { currentKey: now.previousKey }
        : now,
    );

  return (
    <StepperContext value={{ ...position, goTo, goBack }}>
      {/* The key keeps two steps made of the same component from sharing their state. */}
      <Fragment key={position.currentKey}>{steps[position.currentKey]}</Fragment>
    </StepperContext>
  );
}
