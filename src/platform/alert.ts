import { Alert } from 'react-native';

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
    Alert.alert(question.title, question.message, buttons, { cancelable: false });
  });
}
