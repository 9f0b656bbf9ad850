import { settings } from '@/app/settings';
import { type Operator, startOperator } from '../../operator';

/**
 * Runs an operator for the tests of one file, on the origin that the app's settings name. Each test
 * begins with the first seed and a clock that stands still.
 */
export function withOperator(): Pick<Operator, 'origin' | 'control'> {
  let operator: Operator;

  beforeAll(async () => {
    const port = Number(new URL(settings.operatorOrigin).port);
    operator = await startOperator({ port, seed: 1, running: false });
  });
  beforeEach(async () => {
    await operator.control.reset({ seed: 1, running: false });
  });
  afterAll(() => operator.close());

  return {
    origin: settings.operatorOrigin,
    get control() {
      return operator.control;
    },
  };
}
