import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Forms } from '../frame/forms';
import { content, route } from '../frame/http/route';

const STEPS = [1, 2, 3];

/** The film of a step, in place of a recording of the app. */
export const tutorialFilms = STEPS.map((step) =>
  route('GET', `/cdn/assets/tutorials/${step}.webm`, () =>
    content('video/webm', readFileSync(join(__dirname, 'tutorials', `step-${step}.webm`))),
  ),
);

/** Fantasy's would open by itself on its landing page: a flow that wants it publishes it. */
export function tutorials(origin: string, forms: Forms) {
  return { fantasy: null, whatsNew: null, onboarding: tutorial(origin, forms) };
}

function tutorial(origin: string, forms: Forms) {
  const noPicture = forms.pick<object>('page', [{}, { attachment: null, attachmentSrc: null }]);
  return {
    id: 1,
    version: 1,
    enabled: true,
    firstPage: {
      title: 'Witaj w grze',
      description: 'Zobacz w trzech krokach, jak postawić pierwszy kupon.',
      ...noPicture,
    },
    lastPage: {
      title: 'Pora na pierwszy zakład',
      description: 'Do samouczka wrócisz w każdej chwili z menu.',
      ...noPicture,
    },
    steps: STEPS.map((order) => {
      const film = `${origin}/cdn/assets/tutorials/${order}.webm`;
      const larger = forms.pick('larger films', [film, null]);
      return { low: film, medium: larger, high: larger, order };
    }),
  };
}
