/*
 * Serves the social chat rooms, the coupons posted into them and the support chat page. A room
 * address is checked against the accounts before its page is given; that page then reads and adds
 * coupons through the two coupon routes, which share one list in memory. The queries and bodies
 * are held to strict forms, so a change in what the app sends shows up as a refusal.
 */
import { createDecipheriv } from 'node:crypto';
import { z } from 'zod';
import { createAccounts } from '../account/accounts';
import type { Area } from '../frame/area';
import { demand, inForm, parseJson } from '../frame/exactForm';
import type { Frame } from '../frame/frame';
import { type Call, json, route } from '../frame/http/route';
import { chatPage } from './chatPage';
import { page } from './page';

/** The app uses the same one when it talks to a local operator. */
const IDENTITY_KEY = 'local-operator-chat-identity-key';

/**
 * Strict, so an unknown member is refused. readonly may be absent or present with an empty value,
 * but with no other.
 */
const roomQuery = z.strictObject({
  bg: z.string().regex(/^#[\da-f]{6}$/i),
  roomId: z.string().min(1),
  userId: z.string(),
  nickname: z.string(),
  apikey: z.literal('local'),
  readonly: z.literal('').optional(),
});

/**
 * The coupon itself may have no extra members, while its positions are loose and may. At least one
 * position is needed.
 */
const coupon = z.strictObject({
  fantasy: z.boolean(),
  status: z.int(),
  totalFactor: z.string(),
  orderDate: z.string(),
  barcode: z.string(),
  potentialWin: z.string().nullable(),
  currency: z.literal('PLN'),
  betType: z.string(),
  positions: z
    .array(z.looseObject({ eventTitle: z.string().min(1), outcomeTitle: z.string() }))
    .min(1),
});

const posting = z.strictObject({
  roomId: z.string(),
  author: z.string(),
  coupons: z.array(coupon).min(1),
});

const supportQuery = z.strictObject({
  license_id: z.literal('1234'),
  email: z.string().min(1).optional(),
  name: z.string().min(1).optional(),
});

/** The rooms of the social chat, which keep the coupons posted into them, and the support chat. */
export function chatArea(frame: Frame) {
  const accounts = frame.shared(createAccounts);
  // Kept in the order of posting, which is also the order in which a room page draws them. The
  // list lives as long as this area.
  const posted: z.output<typeof posting>[] = [];

  function room(call: Call) {
    const { userId, nickname, readonly } = inForm(roomQuery, call.query);
    // The id '0' stands for a visitor without an account and is not deciphered.
    const customer = userId === '0' ? undefined : accounts.byId(customerIdIn(userId));
    // A visitor must come with an empty nickname, a customer with his login.
    demand(nickname === (customer?.login ?? ''), `not the nickname of ${userId}`);
    // Both sides must agree: a customer comes without readonly, a visitor with it.
    demand((readonly === undefined) === Boolean(customer), 'only customers write');
    return chatPage(frame.outsideOrigin);
  }

  return {
    routes: [
      route('GET', '/pages/chat.html', room),
      route('GET', '/pages/chat/coupons/:room', (call) =>
        json(posted.filter(({ roomId }) => roomId === call.param('room'))),
      ),
      route('POST', '/pages/chat/coupons', (call) => {
        // The form is checked before the push, so the list holds only postings that fit it.
        posted.push(inForm(posting, parseJson(call.text)));
        return {};
      }),
      route('GET', '/customer/action/open_chat', (call) => {
        // The query is only checked; the page is the same for everyone.
        inForm(supportQuery, call.query);
        return page('pl', 'Obsługa klienta', '<section>W czym możemy pomóc?</section>');
      }),
    ],
  } satisfies Area;
}

/** The id comes as Base64 that is not encoded for a query, where "+" reads as a space. */
function customerIdIn(userId: string) {
  // ECB takes no initialization vector, hence null, and AES-256 needs a key of exactly 32 bytes.
  const decipher = createDecipheriv('aes-256-ecb', IDENTITY_KEY, null);
  const text =
    decipher.update(userId.replaceAll(' ', '+'), 'base64', 'utf8') + decipher.final('utf8');
  // The deciphered text keeps its quotes: "101test" gives the id 101. Without a match the id is
  // undefined and the demand below fails.
  const [, id] = /^"(\d+)test"$/.exec(text) ?? [];
  demand(id, `not a customer of the test chat: ${text}`);
  return Number(id);
}
