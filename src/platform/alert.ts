import { Alert } from 'react-native';
import { whenInFront } from './whenInFront';

export interface AlertQuestion<Answer> {
  title: string;
  message: string;
  buttons: { text: string; answer: Answer }[];
}

/** The system's own dialog. Only a button closes it. */
export function askInAlert<Answer>(question: AlertQuestion<Answer>): Promise<Answer> {
  return new Promise((resolve) => {
    const buttons = question.buttons.map(({ text, answer }) => ({
      text,
      onPress: () => resolve(answer),
    }));
    const show = () =>
      Alert.alert(question.title, question.message, buttons, { cancelable: false, onDismiss: ask });
    // Android forgets a dialog that it should open in the background, and takes an open one away
    // together with its activity.
    const ask = () => whenInFront(show);
    ask();
  });
}
