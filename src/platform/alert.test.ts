// The phone's half, against a dialog module that behaves as DialogModule.kt.
import { askInAlert } from './alert';

type Buttons = { text: string; onPress: () => void }[];
const mockPhone = {
  state: 'background',
  onState: new Set<(state: string) => void>(),
  dialog: undefined as { buttons: Buttons; onDismiss: () => void } | undefined,
};

jest.mock('react-native', () => ({
  AppState: {
    get currentState() {
      return mockPhone.state;
    },
    addEventListener(_: string, listener: (state: string) => void) {
      mockPhone.onState.add(listener);
      return { remove: () => mockPhone.onState.delete(listener) };
    },
  },
  Alert: {
    alert(_title: string, _text: string, buttons: Buttons, options: { onDismiss: () => void }) {
      if (mockPhone.state === 'active') mockPhone.dialog = { buttons, ...options };
    },
  },
}));

function turn(state: string) {
  mockPhone.state = state;
  mockPhone.onState.forEach((listener) => listener(state));
}

test('a question waits for the app to come to the front, and outlives its activity', async () => {
  const buttons = [{ text: 'Pozwól', answer: true }];
  const answer = askInAlert({ title: 'Kelvaro', message: 'Pozwolić?', buttons });
  turn('active');
  const { dialog } = mockPhone;

  turn('background');
  mockPhone.dialog = undefined;
  dialog?.onDismiss();
  turn('active');
  mockPhone.dialog!.buttons[0]!.onPress();
  await expect(answer).resolves.toBe(true);
  expect(mockPhone.onState.size).toBe(0);
});
