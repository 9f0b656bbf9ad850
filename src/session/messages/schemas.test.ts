/*
 * Checks how the schemas turn server answers into inbox tabs and readable times.
 */
import { MessageResponse, MessagesTypes } from './schemas';

test('the inbox always has a tab for all messages, first', () => {
  // Adding 1 to the index keeps 0 free for the tab of all messages. BRAND_NEW has no text of its
  // own and gets the standard title, but keeps its type.
  expect(
    MessagesTypes.parse(
      ['WARNINGS', 'BRAND_NEW'].map((enumName, type) => ({ enumName, type: type + 1 })),
    ),
  ).toEqual([
    { id: 0, type: 'ALL', title: expect.stringMatching(/types\.all$/) },
    { id: 1, type: 'WARNINGS', title: expect.stringMatching(/types\.warnings$/) },
    { id: 2, type: 'BRAND_NEW', title: expect.stringMatching(/types\.standard$/) },
  ]);
});

test('a message shows its times in local time', () => {
  // The date is built from local parts, month 0 being January, so the expected text holds in any
  // time zone.
  expect(MessageResponse.shape.regDate.parse(new Date(2030, 0, 2, 9, 5).getTime())).toBe(
    '02 sty 2030 | 09:05',
  );
});
