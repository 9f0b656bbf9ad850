import { SECOND } from '../../frame/clock';
import { words } from '../words';
import type { Rules } from './match';

/** A field of runners has no score: it starts, and then it is over. Also serves outrights. */
export const race: Rules = {
  stepMs: 40 * SECOND,
  usualSteps: 1,
  play(match) {
    match.isOver = true;
    return false;
  },
  forecast: () => [],
  facts: () => ({ status: 20, description: words('W trakcie', 'In progress'), details: {} }),
};
