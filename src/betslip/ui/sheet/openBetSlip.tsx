import { openModal } from '@/kit/modals';
import { type Theme, ThemeProvider, themes } from '@/ui/theme';
import { BetSlip } from './BetSlip';
import { SLIP_MODALS } from './modals';

/** Opens the full slip over whatever is on screen, also where its banner is not. */
export function openBetSlip(theme: Theme = themes.dark) {
  openModal(
    SLIP_MODALS.SHEET,
    <ThemeProvider initialTheme={theme}>
      <BetSlip.Mobile />
    </ThemeProvider>,
  );
}
