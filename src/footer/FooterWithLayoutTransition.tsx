import { LinearTransition } from 'react-native-reanimated';
import { AnimatedBox } from '@/kit/motion';
import { Footer } from './Footer';

/** The last row of a list whose rows animate: it glides with them instead of jumping. */
export function FooterWithLayoutTransition() {
  return (
    <AnimatedBox layout={LinearTransition}>
      <Footer />
    </AnimatedBox>
  );
}
