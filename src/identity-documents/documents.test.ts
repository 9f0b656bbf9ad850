/*
 * Checks the date rule and the two form schemas through the messages they give. Each row starts
 * from a valid document or scan and changes what one rule looks at, so the first issue names that
 * rule.
 */
import { isDateValid } from './calendarDate';
import { DOCUMENT_SIZE_B, DocumentFilesSchema, DocumentSchema } from './documents';

/**
 * Gives the first issue's message without its translation path, cut at the last dot; undefined
 * means that the value passed.
 */
const messageOf = (schema: typeof DocumentSchema | typeof DocumentFilesSchema, value: unknown) =>
  schema.safeParse(value).error?.issues[0]?.message.replace(/^.*\./, '');

const document = { documentNumber: 'ABC12345', expiryDate: '2999-12-31', documentType: 'id' };
const scan = { uri: 'file:///scan.jpg', type: 'image/jpeg', name: 'scan.jpg', size: 10 };

/**
 * Months count from 0, so this is noon on 28 February. The hour shows that today itself is not yet
 * past.
 */
const now = new Date(2026, 1, 28, 12);
test.each([
  ['2026-02-28', 'not past'],
  ['2026-02-27', 'past'],
  ['2026-02-30', 'no date'],
  ['2026-13-01', 'no date'],
  ['2026-2-28', 'no date'],
])('%s is %s', (text, expected) => {
  // A text that is no date must fail both ways, so "no date" matches neither expectation.
  expect(isDateValid(text, { inPast: true }, now)).toBe(expected === 'past');
  expect(isDateValid(text, { inPast: false }, now)).toBe(expected === 'not past');
});

// "2999/12/31" has the full ten characters, so it gets past the length rule and fails on its form.
test.each([
  [{}, undefined],
  [{ documentNumber: 'ABC1234' }, 'fillDocumentNumber'],
  [{ expiryDate: '' }, 'fillDocumentExpiryDate'],
  [{ expiryDate: '2999/12/31' }, 'invalidStructure'],
  [{ expiryDate: '2999-02-30' }, 'isAfterToday'],
  [{ documentType: 'unspecified' }, 'title'],
])('a document with %j: %s', (changed, message) => {
  expect(messageOf(DocumentSchema, { ...document, ...changed })).toBe(message);
});

test.each([
  [[], undefined],
  [[{ size: DOCUMENT_SIZE_B }, {}], undefined],
  [[{}, {}, {}], 'maxNumberOfFiles|maxNumberOfFiles:2'],
  [[{ size: DOCUMENT_SIZE_B + 1 }], 'maxMbSize'],
  [[{ type: 'image/gif' }], 'invalid'],
  [[{ name: 'a'.repeat(101) }], 'maxFileNameLength|maxFileNameSize:100'],
])('files %j: %s', (files, message) => {
  const changed = files.map((file) => ({ ...scan, ...file }));
  expect(messageOf(DocumentFilesSchema, changed)).toBe(message);
});
