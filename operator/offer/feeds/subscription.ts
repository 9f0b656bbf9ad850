import type { z } from 'zod';
import { question, subscriptionId as id } from '../../frame/sockets/socket';

/** Sends a reply under the id of the question. */
export type Reply = (type: string, members?: object) => void;

export const ASKED = { type: id, subscriptionId: id };

/** A question of the newer sockets. `follow` answers it and returns what ends the updates. */
export function subscription<Shape extends typeof ASKED>(
  shape: Shape,
  follow: (asked: z.output<z.ZodObject<Shape, z.core.$strict>>, reply: Reply) => () => void,
) {
  return question(shape, (asked, connection) => {
    const { type, subscriptionId } = asked as z.output<z.ZodObject<typeof ASKED>>;
    const reply: Reply = (replyType, members) =>
      connection.send({ type: replyType, subscriptionId, ...members });
    connection.subscribe({ type, id: subscriptionId, question: asked }, follow(asked, reply));
  });
}
