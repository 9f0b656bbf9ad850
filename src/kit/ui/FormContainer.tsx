import type { ReactNode } from 'react';

interface FormContainerProps {
  /**
   * Never called from here: the form's own button calls the same handler, and a second way to
   * submit would send twice or skip a question that the button asks first.
   */
  onSubmit?: () => unknown;
  children: ReactNode;
}

export function FormContainer({ children }: FormContainerProps) {
  return children;
}
