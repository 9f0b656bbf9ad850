import { z } from 'zod';
import { demand, inExactForm } from '../exactForm';
import type { Connection } from './connection';

/** Several areas may bring a socket of the same path: their questions add up. */
export type Socket = {
  path: string;
  onOpen?(connection: Connection, param: (name: string) => string): void;
  /** By the `type`, `op` or `subscription` of the message. */
  questions?: Record<string, Question>;
  /** In place of `questions`, where messages are not told apart by such a member. */
  onText?(text: string, connection: Connection): void;
};

export type Question = (message: unknown, connection: Connection) => void;

export const subscriptionId = z.string().min(1);

/** A question that is taken with exactly these members, in this order. */
export function question<Shape extends z.ZodRawShape>(
  shape: Shape,
  answer: (asked: z.output<z.ZodObject<Shape, z.core.$strict>>, connection: Connection) => void,
): Question {
  const schema = z.strictObject(shape);
  return (message, connection) => answer(inExactForm(schema, message), connection);
}

/** `Q_UNSUBSCRIBE` of a socket on which the given questions are withdrawn without their id. */
export function withdrawal(typesWithoutId: string[] = []) {
  return question(
    { type: z.string(), unsubFrom: z.string(), subscriptionId: subscriptionId.optional() },
    ({ unsubFrom, subscriptionId: id }, connection) => {
      const needsId = !typesWithoutId.includes(unsubFrom);
      demand(
        needsId === (id !== undefined),
        `${unsubFrom} is withdrawn ${needsId ? 'with' : 'without'} its subscriptionId`,
      );
      connection.withdraw({ type: unsubFrom, id });
    },
  );
}
