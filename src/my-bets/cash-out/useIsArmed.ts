import { useEffect, useState } from 'react';

const DOUBLE_TAP_MS = 500;

/**
 * False just after mounting. A question's "yes" can appear where the button that led to it stood,
 * and the second half of a double tap must not answer it. A sheet guards only while it slides in.
 */
export function useIsArmed() {
  const [isArmed, setIsArmed] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsArmed(true), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, []);
  return isArmed;
}
