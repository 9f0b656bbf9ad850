/*
 * Takes raw answers through the same two steps as the app, RegulationsResponseSchema and then
 * concatPdfToRegulations, and checks the documents that come out and which of them
 * regulationsToSign picks. The file list and the time are fixed.
 */
import { concatPdfToRegulations, regulationsToSign } from './regulations';
import { RegulationsResponseSchema } from './schemas';

/**
 * The personal form of an answer, with definitionName and definitionType where the public form has
 * name and type. It is a list because a container holds a list of definitions.
 */
const personal = (container: string, definitionType: string, isAccepted: boolean) => [
  {
    definitionId: 2,
    definitionName: 'Title',
    definitionType,
    definitionContainerName: container,
    isAccepted,
  },
];
/**
 * Only A has a file, so any other container shows the case without one; the 5 ends up as the
 * timestamp in A's address.
 */
const read = (answer: unknown) =>
  concatPdfToRegulations(RegulationsResponseSchema.parse(answer), { A: 'https://cdn/a.pdf' }, 5);

test('both forms of a definition become a document, with its file when it has one', () => {
  const documents = read({
    A: [
      {
        definitionId: 1,
        name: 'Terms|Read them|more',
        type: 'REQUIRED',
        containerId: 9,
        container: 'A',
      },
    ],
    B: personal('B', 'OPTIONAL', true),
  });

  // The name is split at each bar and only two parts are kept, so "more" is dropped. A brings no
  // isAccepted, which reads as false.
  expect(documents).toMatchObject({
    A: {
      name: 'Terms',
      description: 'Read them',
      isAccepted: false,
      pdfName: 'a.pdf',
      pdfUrl: 'https://cdn/a.pdf?timestamp=5',
    },
    B: {
      name: 'Title',
      description: '',
      container: 'B',
      isAccepted: true,
      pdfName: '',
      pdfUrl: '',
    },
  });
});

test('only required documents that are not accepted are offered, in the order of the answer', () => {
  const documents = read({
    D: personal('D', 'REQUIRED', false),
    C: personal('C', 'REQUIRED', true),
    B: personal('B', 'OPTIONAL', false),
    A: personal('A', 'REQUIRED', false),
  });
  // D comes before A because the order of the answer is kept and nothing sorts by name.
  expect(regulationsToSign(documents).map(({ container }) => container)).toEqual(['D', 'A']);
});

// In the first case the null stands behind the definition that is read, so A is still offered. In
// the second the null name becomes empty and the unknown type is left out, so A is kept but not
// offered.
test.each([
  ['behind the good one', [{ definitionId: 1, type: 'REQUIRED' }, null], ['A']],
  ['with nothing but its id', [{ definitionId: 1, name: null, type: 'NEW' }], []],
])('an odd definition %s costs only itself', (_, definitions, toSign) => {
  const documents = read({ A: definitions, B: [null] });
  // B is missing altogether, since its first definition cannot be read.
  expect(documents).toEqual({ A: expect.objectContaining({ definitionId: 1, container: 'A' }) });
  expect(regulationsToSign(documents).map(({ container }) => container)).toEqual(toSign);
});

// The empty list is dropped and nothing remains, which mustKeepSome turns into a failure. An empty
// record would look like a customer with nothing to sign.
test('a container without a definition fails the answer', () => {
  expect(RegulationsResponseSchema.safeParse({ A: [] }).success).toBe(false);
});
