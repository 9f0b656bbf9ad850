/*
 * Checks the two sources of a form's first values: the empty ones derived from a schema, and saved
 * ones flattened to the same dotted paths.
 */
import { z } from 'zod';
import { formDefaults, schemaDefaults } from './formDefaults';

test('a form starts with the empty value of each kind of field', () => {
  const schema = z.object({
    name: z.string().min(1),
    email: z.email(),
    accepted: z.boolean(),
    tags: z.array(z.string()),
    nickname: z.string().optional(),
    marketing: z.boolean().optional(),
    country: z.string().default(() => 'PL'),
    city: z.string().min(1).prefault(''),
    age: z.number(),
    address: z.object({ street: z.string() }),
    company: z.object({ name: z.string() }).optional(),
  });
  // The strict comparison also wants keys whose value is undefined. An optional object is not
  // opened, so it gives `company` and no "company.name".
  expect(schemaDefaults(schema)).toStrictEqual({
    name: '',
    email: '',
    accepted: false,
    tags: [],
    nickname: undefined,
    marketing: false,
    country: 'PL',
    city: '',
    age: undefined,
    'address.street': '',
    company: undefined,
  });
});

test('saved values are flattened, and the falsy ones count as not filled in', () => {
  // A `Date` has no entries of its own, so flattening it yields nothing and `born` vanishes.
  const saved = { a: { b: 0, c: 'x' }, d: ['p', 'q'], born: new Date(0), none: null };
  expect(formDefaults(saved)).toStrictEqual({
    'a.b': undefined,
    'a.c': 'x',
    'd.0': 'p',
    'd.1': 'q',
    none: undefined,
  });
  expect(formDefaults(undefined)).toStrictEqual({});
});
