/*
 * Drives a three-step `Stepper` by typing: each text is a move, and the placeholder tells which
 * step is mounted.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { TextInput } from 'react-native';
import { Stepper, useStepper } from '.';

/** Typing a key moves there, "back" goes back; the step remembers what was typed into it. */
function Step({ name }: { name: string }) {
  const { goTo, goBack } = useStepper();
  const [typed, setTyped] = useState('');
  function move(text: string) {
    setTyped(text);
    if (text === 'back') goBack();
    else goTo(text);
  }
  return <TextInput testID="step" placeholder={name} value={typed} onChangeText={move} />;
}

function play(moves: string[]) {
  render(<Stepper steps={{ a: <Step name="a" />, b: <Step name="b" />, c: <Step name="c" /> }} />);
  // Looked up anew for each move, since a change of step mounts another input.
  for (const move of moves) fireEvent.changeText(screen.getByTestId('step'), move);
  return screen.getByTestId('step');
}

// The second "back" finds no previous key and stays on b. "constructor" is inherited, not an own
// key, so it is ignored. Going from b to b makes b its own previous step.
test.each([
  [['back'], 'a'],
  [['b', 'c', 'back', 'back'], 'b'],
  [['b', 'constructor', 'back'], 'a'],
  [['b', 'b', 'back'], 'b'],
])('%j ends on step %s', (moves, name) => {
  expect(play(moves)).toHaveProp('placeholder', name);
});

test('a step starts afresh, also after one made of the same component', () => {
  expect(play(['b'])).toHaveDisplayValue('');
});
