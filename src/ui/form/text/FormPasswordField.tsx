/*
 * Adds a show/hide button to the text field and keeps whether the password is visible, starting
 * hidden.
 */
import { useState } from 'react';
import type { FieldValues } from 'react-hook-form';
import { FormTextField, type FormTextFieldProps } from './FormTextField';
import { PasswordVisibilityToggle } from './PasswordVisibilityToggle';

export function FormPasswordField<Values extends FieldValues, Output = Values>(
  props: FormTextFieldProps<Values, Output>,
) {
  const [isVisible, setVisible] = useState(false);

  // Props before the spread are defaults a caller can replace; the button and `secureTextEntry`
  // come after it, so they stay tied to `isVisible`.
  return (
    <FormTextField
      // While the password is shown, the keyboard would otherwise correct it and learn it.
      autoCorrect={false}
      {...props}
      addonAfter={
        <PasswordVisibilityToggle
          isPasswordVisible={isVisible}
          onToggle={() => setVisible(!isVisible)}
        />
      }
      secureTextEntry={!isVisible}
    />
  );
}
