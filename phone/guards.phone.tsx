/*
 * Plants one fault at a time and checks that the guards report it. `mountOnPhone` renders the
 * fault, the pause lets effects and the queued search for bare texts run, and `expectNoFaults`
 * must then throw a message that contains the table's key. As that call also empties the list of
 * faults, the check after each test finds nothing left.
 */
import { useEffect } from 'react';
import { Text, View } from 'react-native';
import { reporter } from '@/platform/reporter';
import { pause } from '@/testing/mount';
import { mountOnPhone } from './drive';
import { expectNoFaults } from './guards';

function Doing({ effect }: { effect: () => unknown }) {
  useEffect(() => void effect(), [effect]);
  return <Text>Sound</Text>;
}

/**
 * Typed as a plain number, so that `count && …` compiles as usual code would; it yields 0, which
 * React renders as text.
 */
const count: number = 0;

const PLANTED = {
  'Bare text "0" in View': <View>{count && <Text>Some</Text>}</View>,
  'console.error: Planted': <Doing effect={() => console.error('Planted')} />,
  'Reported: Error: Planted': <Doing effect={() => reporter.captureException(Error('Planted'))} />,
  'Compiled on the phone: return 1': (
    <Doing effect={() => Reflect.construct(Function, ['return 1'])} />
  ),
};

test.each(Object.entries(PLANTED))('the walk would fail with: %s', async (fault, planted) => {
  mountOnPhone(planted);
  await pause();
  expect(expectNoFaults).toThrow(fault);
});

test('an API that only Node has throws', () => {
  // @ts-expect-error -- the types know it no more than the phone does
  expect(() => ['b', 'a'].toSorted((a, b) => a.localeCompare(b))).toThrow(TypeError);
  expect(() => new Intl.RelativeTimeFormat()).toThrow(TypeError);
});
