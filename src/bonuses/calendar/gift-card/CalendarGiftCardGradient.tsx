import { GradientFill } from '@/ui/gradient';

/** A golden shine from the right. */
export const CalendarGiftCardGradient = () => (
  <GradientFill from="#FFFFFF" fromOpacity={0} to="#FFBA00" toOpacity={0.1} towards="right" />
);
