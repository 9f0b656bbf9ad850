/*
 * Checks which records `withoutReplacedDrafts` keeps, named by their ids. `listOf` numbers the
 * records of a case from 1 in the order written, so a higher id means a later document.
 */
import { type PersonalDataDocument, withoutReplacedDrafts } from './documentRecords';

const listOf = (...texts: string[]) =>
  texts.map((text, place): PersonalDataDocument => {
    // 'P1 DRAFT passport' sets all three parts; 'A1 NEW' has no third word, so its type is 'id'.
    const [number, status, type = 'id'] = text.split(' ');
    return { id: place + 1, type, number, status: status as PersonalDataDocument['status'] };
  });

test.each([
  ['sent later with a photo', ['A1 DRAFT', 'A1 NEW', 'A1 NEW'], [2, 3]],
  ['sent later with its number put right', ['A1 DRAFT', 'A2 NEW'], [2]],
  ['stated again after its photo was rejected', ['A1 REJECTED', 'A1 DRAFT'], [1, 2]],
  ['stated twice', ['A1 DRAFT', 'A1 DRAFT'], [2]],
  ['two of them', ['A1 DRAFT', 'B1 DRAFT'], [1, 2]],
  ['another one sent later', ['P1 DRAFT passport', 'A1 NEW'], [1, 2]],
])('documents without a photo, %s', (_, documents, shown) => {
  expect(withoutReplacedDrafts(listOf(...documents)).map(({ id }) => id)).toEqual(shown);
});
