// Every screen that has its name and its link but is not built yet. Whoever builds one deletes its
// line here and lets the stack import the real screen.
import { comingSoon } from './comingSoon';

// bonuses
export const CalendarScreen = comingSoon('vm_core:core.navigation.calendar');
