/*
 * Checks the address that getChatUrl builds, down to the encrypted customer id, and which
 * addresses isRoomPage accepts as that same room.
 */
import { createDecipheriv } from 'node:crypto';
import { getChatUrl, isRoomPage, type RoomVisit } from './chatAddress';

/**
 * These 32 ASCII characters make 32 bytes, the key length of AES-256.
 */
const KEY = '0123456789abcdef0123456789abcdef';
const ROOM = 'https://chat.example/room';
const visit = (more?: Partial<RoomVisit>) =>
  getChatUrl({
    page: ROOM,
    roomId: 'general',
    customerId: 101,
    login: 'jan',
    isProduction: true,
    apiKey: 'k1',
    identityKey: KEY,
    background: '#061F2F',
    ...more,
  });

/**
 * The id stands in the query as plain base64, so it is read up to the next & and decrypted without
 * URL decoding.
 */
function decrypt(url: string) {
  const userId = /&userId=([^&]*)/.exec(url)?.[1] ?? '';
  const decipher = createDecipheriv('aes-256-ecb', KEY, null);
  return decipher.update(userId, 'base64', 'utf8') + decipher.final('utf8');
}

test('a customer is named by an encrypted id, which differs outside production', () => {
  expect(visit()).toMatch(
    /^https:\/\/chat\.example\/room\?bg=%23061F2F&roomId=%5BPROD%5Dgeneral&userId=[\w+/]+=*&nickname=jan&apikey=k1$/,
  );
  // The id is encrypted as JSON: the number 101 has no quotes, while the text used outside
  // production keeps them.
  expect(decrypt(visit())).toBe('101');
  expect(decrypt(visit({ isProduction: false }))).toBe('"101test"');
});

// Either gap turns the id into 0, and that alone makes the room read-only: the second case has a
// login and still cannot write.
test.each<[string, Partial<RoomVisit>, string]>([
  ['a visitor', { customerId: null, login: '' }, '&userId=0&nickname=&apikey=k1&readonly'],
  ['a build without a key', { identityKey: '' }, '&userId=0&nickname=jan&apikey=k1&readonly'],
])('%s only reads', (_, more, end) => {
  expect(visit(more)).toContain(end);
});

// Only an undefined login becomes viewer; an empty one, as in the visitor's case above, stays
// empty.
test('a customer without a login only reads, and a login adds nothing to the query', () => {
  expect(visit({ login: undefined })).toMatch(/&nickname=viewer&apikey=k1&readonly$/);
  expect(visit({ login: 'a&b=c#d' })).toMatch(/&nickname=a%26b%3Dc%23d&apikey=k1$/);
});

test.each([
  [(room: string) => room, true],
  [(room: string) => `${room}#message-7`, true],
  [(room: string) => encodeURI(room), true],
  [(room: string) => new URL(room).href, true],
  [(room: string) => `https://evil.example/?${room}`, false],
  [(room: string) => room.replace('https:', 'http:'), false],
  [(room: string) => room.replace('chat.example', 'chat.example:81'), false],
  [() => `${ROOM}?roomId=general`, false],
  [() => 'tel:123', false],
])('%s stays in the room: %s', (change, stays) => {
  // The apostrophe matters: encodeURIComponent leaves it as it is, but URL.href writes %27, so the
  // two spellings of the room differ.
  const room = visit({ login: "o'neil" });
  expect(isRoomPage(change(room), room)).toBe(stays);
});
