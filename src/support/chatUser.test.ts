/*
 * Checks the chat's address for a visitor, a full profile, a profile without a name, and details
 * handed over by a screen. Unknown details must be absent from the address, not empty.
 */
import { getChatUser, getSupportChatUrl } from './chatUser';

const profile = { email: 'jan@kowalski.pl', fullName: 'Jan Kowalski' };
/**
 * Runs both functions in a row, so one expected string covers the choice of details and their
 * encoding.
 */
const addressOf = (...user: Parameters<typeof getChatUser>) =>
  getSupportChatUrl('https://help.example', '12', getChatUser(...user));

test('the support learns who asks, as far as it is known', () => {
  const page = 'https://help.example/customer/action/open_chat?license_id=12';
  expect(getSupportChatUrl('https://help.example', '12', {})).toBe(page);
  expect(addressOf(profile)).toBe(`${page}&email=jan%40kowalski.pl&name=Jan+Kowalski`);
  expect(addressOf({ ...profile, fullName: undefined })).toBe(`${page}&email=jan%40kowalski.pl`);
  expect(addressOf(profile, { email: 'j@k.pl', userName: '' })).toBe(
    `${page}&email=j%40k.pl&name=Jan+Kowalski`,
  );
});
