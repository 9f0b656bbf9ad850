import type { ReactNode } from 'react';
import { AuthContainer } from './AuthContainer';
import { AuthInnerContainer } from './blocks';

/** A screen of one block. Scrolling and the keyboard are left to the navigator's layout. */
export function AuthScreen({ children }: { children: ReactNode }) {
  return (
    <AuthContainer>
      <AuthInnerContainer>{children}</AuthInnerContainer>
    </AuthContainer>
  );
}
