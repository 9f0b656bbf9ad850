import type { Failure } from '../account';

export type Outcome<Answer = unknown> =
  | { status: 'done'; answer: Answer }
  /** After an unknown one the money may have moved. `answer` is what the server said with its no. */
  | (Failure & { answer?: Answer });
