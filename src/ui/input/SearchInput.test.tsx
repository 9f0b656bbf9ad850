import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ThemeProvider } from '@/ui/theme';
import { SearchInput, type SearchInputProps } from './SearchInput';

function openSearch(props?: SearchInputProps) {
  const heard: string[] = [];
  const box = (more?: SearchInputProps) => (
    <SearchInput
      debounceDelay={100}
      onClear={() => heard.push('(cleared)')}
      onSearch={(text) => heard.push(text)}
      {...props}
      {...more}
    />
  );
  render(box(), { wrapper: ThemeProvider });
  return { heard, rerender: (more?: SearchInputProps) => screen.rerender(box(more)) };
}

const type = (text: string) => fireEvent.changeText(screen.getByTestId('search-input'), text);
const submit = () => fireEvent(screen.getByTestId('search-input'), 'submitEditing');
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

test('it searches once the typing pauses, and not again for new callbacks', () => {
  const { heard, rerender } = openSearch();
  type('go');
  wait(99);
  type('gol');
  wait(99);
  expect(heard).toEqual([]);
  wait(1);
  rerender();
  wait(100);
  type('');
  wait(100);
  expect(heard).toEqual(['gol', '(cleared)']);
});

test('the search key searches at once and only once, and never for nothing', () => {
  const { heard } = openSearch();
  submit();
  type('gol');
  submit();
  expect(heard).toEqual(['gol']);
  wait(100);
  type('gole');
  wait(100);
  expect(heard).toEqual(['gol', 'gole']);
});

test('the search key searches for what was typed last, also when both come in one go', () => {
  const { heard } = openSearch();
  type('go');
  act(() => {
    type('gol');
    submit();
  });
  wait(100);
  expect(heard).toEqual(['gol']);
});

test('a starting text is searched for, and a new one replaces it', () => {
  const { heard, rerender } = openSearch({ initialSearchQuery: 'Legia' });
  expect(heard).toEqual(['Legia']);
  rerender({ initialSearchQuery: 'Lech' });
  expect(screen.getByTestId('search-input')).toHaveDisplayValue('Lech');
});

test('the clear button closes at once and clears after the pause', () => {
  const onClose = jest.fn();
  const { heard } = openSearch({ initialSearchQuery: 'gol', onClose });
  fireEvent.press(screen.getByTestId('clearButton'));
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(heard).toEqual(['gol']);
  expect(screen.queryByTestId('clearButton')).toBeNull();
  wait(100);
  expect(heard).toEqual(['gol', '(cleared)']);
});
