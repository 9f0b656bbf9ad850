import { act, render, screen } from '@testing-library/react-native';
import { BasePressable } from './BasePressable';

test('a control that turns grey under the finger takes no press', () => {
  const onPress = jest.fn();
  const control = (disabled: boolean) => (
    <BasePressable disabled={disabled} onPress={onPress} testID="control" />
  );
  const touch = {
    nativeEvent: { pageX: 1, pageY: 1 },
    persist() {},
    currentTarget: { measure() {} },
  };
  const send = (event: string) => act(() => void screen.getByTestId('control').props[event](touch));

  render(control(false));
  send('onResponderGrant');
  send('onResponderRelease');
  expect(onPress).toHaveBeenCalledTimes(1);

  send('onResponderGrant');
  screen.rerender(control(true));
  send('onResponderRelease');
  expect(onPress).toHaveBeenCalledTimes(1);
});
