import { Colors } from '../../../src/ui/theme/colors';
import { keys } from '../vocabulary';

/** A tab's icon rests in the colour of its title, and ends in that of the active title. */
export const RESTING = Colors.ghost;
export const ACTIVE = Colors.brandYellow;
export const BAR = Colors.dark;

/** A colour that changes within eight frames. */
export const turning = (from: string, to: string, frame: number) =>
  keys([frame, from], [frame + 8, to]);
