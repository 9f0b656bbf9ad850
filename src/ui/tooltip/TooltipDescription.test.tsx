/*
 * Renders one piece of HTML that mixes plain text with a script, an event attribute, a frame, an
 * image and a link, and checks that the readable text alone is left.
 */
import { render, screen } from '@testing-library/react-native';
import { ThemeProvider } from '@/ui/theme';
import { TooltipDescription } from './TooltipDescription';

test("of the server's HTML only the text is rendered: nothing runs, loads or leads away", () => {
  const html = `<p onclick="evil()">Goals in <b>regular</b> time.</p><script>evil()</script>
    <iframe src="https://evil.example">evil</iframe><img src="https://evil.example/a.png" alt="evil">
    <a href="intent://evil" style="font-family: evil">See the rules</a>`;
  render(<TooltipDescription html={html} />, { wrapper: ThemeProvider });

  expect(screen.getByText('Goals in regular time.')).toBeOnTheScreen();
  expect(screen.getByText('See the rules')).toBeOnTheScreen();
  expect(screen.queryByRole('link')).toBeNull();
  // Serialises the whole tree, so that a leftover in a prop such as a source or style fails too.
  expect(JSON.stringify(screen.toJSON())).not.toContain('evil');
});
