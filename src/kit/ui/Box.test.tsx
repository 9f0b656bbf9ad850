import { render, screen } from '@testing-library/react-native';
import { Box } from '.';

test('Android, which takes plain boxes apart, keeps the one whose changes it is to speak', () => {
  render(<Box aria-live="polite" testID="news" />);
  expect(screen.getByTestId('news').props).toMatchObject({ collapsable: false });
});
