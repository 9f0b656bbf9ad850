/*
 * Compares question texts character by character, so a change in field order fails as a changed
 * value does. It also checks which forms of odds a combo reply accepts. The first table shows
 * blank optional fields vanishing from the text.
 */
import { COTDWebSocketResponses, WebSocketMessages } from '.';

// The wire tests send most questions to the operator, which refuses any other form; these are the rest.
test.each([
  [
    WebSocketMessages.qNavLiveItems,
    '{"op":"q-nav-live-items","path":"all-sports","subId":"all-sports-live-ROOT_NODE"}',
  ],
  [
    WebSocketMessages.qEvents({ path: 'p', subId: 's', virtualGroup: '' }),
    '{"bundle":true,"offset":0,"op":"q-events","recursive":true,"subId":"s","path":"p","size":5}',
  ],
  [
    WebSocketMessages.unsubscribeFrom('Q_COMBO_OF_THE_DAY', ''),
    '{"type":"Q_UNSUBSCRIBE","unsubFrom":"Q_COMBO_OF_THE_DAY"}',
  ],
  [
    WebSocketMessages.subscribeSportHierarchy('Q_LIVE_HIERARCHY', 'p', 's'),
    '{"type":"Q_LIVE_HIERARCHY","path":"p","subscriptionId":"s"}',
  ],
])('%s', (text, expected) => expect(text).toBe(expected));

// Blank text and null must be refused, since plain coercion in JavaScript would turn both into
// odds of 0.
test.each([
  ['2.5', true],
  [2.5, true],
  ['', false],
  [null, false],
  ['high', false],
])("a combo's odds of %p are read: %p", (totalOdds, isRead) => {
  const item = {
    id: '1',
    title: '',
    items: [],
    orderNumber: 1,
    startEventDate: 0,
    active: true,
    totalOdds,
  };
  const { data } = COTDWebSocketResponses.safeParse({
    type: 'R_UPDATE_COMBO_OF_THE_DAY',
    subscriptionId: 's',
    item,
  });
  // A failed parse leaves `data` undefined, which is what the refused rows expect; the `in` check
  // narrows the union to replies with one item.
  expect(data && 'item' in data && [data.item.totalOdds, data.item.startEventDate]).toEqual(
    isRead ? [2.5, new Date(0)] : undefined,
  );
});
