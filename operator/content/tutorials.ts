import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { content, route } from '../frame/http/route';

const STEPS = [1, 2, 3];

/** The film of a step, in place of a recording of the app. */
export const tutorialFilms = STEPS.map((step) =>
  route('GET', `/cdn/assets/tutorials/${step}.webm`, () =>
    content('video/webm', readFileSync(join(__dirname, 'tutorials', `step-${step}.webm`))),
  ),
);

/** Fantasy's would open by itself on its landing page: a flow that wants it publishes it. */
export function tutorials(origin: string) {
  return { fantasy: null, whatsNew: null, onboarding: tutorial(origin) };
}

function tutorial(origin: string) {
  return {
    id: 1,
    version: 1,
    enabled: true,
    firstPage: {
      title: 'Witaj w grze',
      description: 'Zobacz w trzech krokach, jak postawić pierwszy kupon.',
    },
    lastPage: {
      title: 'Pora na pierwszy zakład',
      description: 'Do samouczka wrócisz w każdej chwili z menu.',
    },
    steps: STEPS.map((order) => {
      const film = `${origin}/cdn/assets/tutorials/${order}.webm`;
      return { low: film, medium: film, high: film, order };
    }),
  };
}
