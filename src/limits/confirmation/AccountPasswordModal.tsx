import type { ReactNode } from 'react';
import { useFormState } from 'react-hook-form';
import { Box, Text } from '@/kit/ui';
import { FormPasswordField } from '@/ui/form';
import { Modal } from '@/ui/modal';
import type { AccountForm } from './accountForm';

interface AccountPasswordModalProps {
  /** The screen's own form: modals render outside the screens. */
  form: AccountForm;
  /** Finished texts. */
  title: string;
  description: string;
  details?: ReactNode;
  btnTitle: string;
  onPress: () => Promise<unknown>;
}

/** It stays open after a refusal, for another try. */
export function AccountPasswordModal({
  form: { control },
  title,
  description,
  details,
  btnTitle,
  onPress,
}: AccountPasswordModalProps) {
  const { isValid } = useFormState({ control });
  return (
    <Modal
      header={title}
      content={
        <Box className="gap-4">
          <Text className="leading-5 font-semibold text-card-foreground">{description}</Text>
          {details}
          <FormPasswordField
            isBottomSheet
            control={control}
            name="password"
            label="vm_common:account.closeAccount.dialog.placeholder"
            autoComplete="current-password"
            testID="account-password-verify"
          />
        </Box>
      }
      actionButtons={[
        {
          size: 'big',
          variant: 'destructive',
          children: btnTitle,
          disabled: !isValid,
          disableClosing: true,
          // Returns the promise, so that the button takes no second press meanwhile.
          onPress: () => onPress(),
          testID: 'account-settings-actions',
        },
      ]}
    />
  );
}
