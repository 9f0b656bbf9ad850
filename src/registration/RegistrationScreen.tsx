import { KeyboardAvoidingView } from '@/kit/ui';
import { AuthContainer } from '@/session';
import { RegistrationStepsProvider } from './wizard/RegistrationStepsProvider';

const HEADER_HEIGHT = 48;

/**
 * From the top: `RegistrationHeader`, `RegistrationGift` and the progress bar stand still. Below
 * them the step's form holds `RegistrationGuard`, the `RegistrationListView` with
 * `RegistrationBanner` and the page, the buttons and the welcome sheet. `RegistrationEffects` stands
 * beside the form.
 */
export function RegistrationScreen() {
  return (
    <KeyboardAvoidingView offset={HEADER_HEIGHT}>
      <RegistrationStepsProvider>
        <AuthContainer />
      </RegistrationStepsProvider>
    </KeyboardAvoidingView>
  );
}
