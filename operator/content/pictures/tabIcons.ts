/*
 * Draws a tab's icon from its file name, yellow when active and pale otherwise, and falls back to
 * a placard.
 */
import { YELLOW } from './colours';
import { outline, placard, svg, TROPHY } from './svg';

const RESTING = '#ADC9DA';

const LINES: Record<string, string> = {
  Pitch:
    'M2 5h20v14H2zM12 5v14M12 9.5a2.5 2.5 0 1 0 0 5a2.5 2.5 0 1 0 0-5zM2 9h3.5v6H2M22 9h-3.5v6H22',
  Stream: 'M3 5h18v12H3zM8 20.5h8M10 8.5v5l4.5-2.5z',
  Statistics: 'M3 20.5h18M5 17v-6h3v6zM10.5 17V4h3v13zM16 17V8h3v9z',
  H2H: 'M3 6l6 6-6 6M21 6l-6 6 6 6M12 4v3M12 17v3',
  Preview: TROPHY,
  Chat: 'M4 4.5h16v12h-9l-4.5 4v-4H4zM8 9h8M8 12.5h5',
};

/** The tabs above a live event: "PitchActive", "PitchInactive" and so on. */
export function tabIcon(file: string) {
  // "PitchInactive" splits into "Pitch" and "Inactive". Without either ending the name is empty,
  // finds no lines and ends as a placard.
  const [, name = '', state] = /^(.+?)(Active|Inactive)$/.exec(file) ?? [];
  const lines = LINES[name];
  return lines ? svg(outline(lines, state === 'Active' ? YELLOW : RESTING)) : placard(file);
}
