/*
 * Explains step by step how to confirm a bank account by a transfer. The choice step leads to the
 * instructions for Revolut or for another bank, by the key of the step. Both sets of instructions
 * share one frame, with a way back and a button to close, and both show the operator's account
 * number through the same component, which lets it be copied. The texts come from the
 * translations; the code here only sets their order.
 */
import { Children, type ReactNode } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { AccountVerificationTestProps } from '@/app/testIds';
import { useCloseModal } from '@/kit/modals';
import { Stepper, useStepper } from '@/kit/steps';
import { Box, Text } from '@/kit/ui';
import { Button } from '@/ui/button';
import { Link } from '@/ui/link';
import { Modal } from '@/ui/modal';
import { RazoruzuTrans } from '@/ui/text';
import { BankAccountCopy } from './BankAccountCopy';
import { BulletRow } from './BulletRow';

/** How to confirm a bank account by a transfer to the operator. It sends nothing itself. */
export function KycBankAccountVerificationModal() {
  // The keys are the names that ChoiceStep passes to `goTo`, so renaming a step means changing
  // both places.
  return (
    <Stepper
      steps={{
        choice: <ChoiceStep />,
        'other-bank': <OtherBankStep />,
        revolut: <RevolutStep />,
      }}
    />
  );
}

/**
 * Moves on within the same modal instead of opening another. It sets neither `onBack` nor
 * `isClosable`, so both stay at the modal's defaults, unlike in the instructions.
 */
function ChoiceStep() {
  const { t } = useRazoruzuTranslation();
  const { goTo } = useStepper();
  return (
    <Modal
      header={t(
        'vm_common:account.accountStatus.list.bankAccountVerification.modalsV2.choiceModal.title',
      )}
      content={t(
        'vm_common:account.accountStatus.list.bankAccountVerification.modalsV2.choiceModal.text',
      )}
      actionButtons={
        <Box className="gap-2">
          <Button
            size="big"
            variant="outlineWhite"
            title={t(
              'vm_common:account.accountStatus.list.bankAccountVerification.modalsV2.choiceModal.otherBankButton',
            )}
            onPress={() => goTo('other-bank')}
          />
          <Button
            size="big"
            variant="outlineWhite"
            title={t(
              'vm_common:account.accountStatus.list.bankAccountVerification.modalsV2.choiceModal.revolutButton',
            )}
            onPress={() => goTo('revolut')}
          />
        </Box>
      }
    />
  );
}

/**
 * The account number stands between the second and the third text, so a translation that moves a
 * sentence from one key to another must still read well around it.
 */
function OtherBankStep() {
  return (
    <Instructions
      titleKey="vm_common:account.accountStatus.list.bankAccountVerification.modalsV2.otherBankModal.title"
      testID="kyc-bank-account-verification-other-bank-modal"
    >
      <Paragraph textKey="vm_common:account.accountStatus.list.bankAccountVerification.modalsV2.otherBankModal.text1" />
      <Paragraph textKey="vm_common:account.accountStatus.list.bankAccountVerification.modalsV2.otherBankModal.text2" />
      <OperatorAccount />
      <Paragraph textKey="vm_common:account.accountStatus.list.bankAccountVerification.modalsV2.otherBankModal.text3" />
      <Paragraph textKey="vm_common:account.accountStatus.list.bankAccountVerification.modalsV2.otherBankModal.text4" />
    </Instructions>
  );
}

/**
 * The two bullets are alternatives, with the "or" paragraph between them. In each, the part of the
 * translation marked `u` is drawn by Email, so the address is kept in the translated text and not
 * in the code.
 */
function RevolutStep() {
  return (
    <Instructions
      titleKey="vm_common:account.accountStatus.list.bankAccountVerification.modalsV2.revolutModal.title"
      testID="kyc-bank-account-verification-revolut-modal"
    >
      <Paragraph textKey="vm_common:account.accountStatus.list.bankAccountVerification.modalsV2.revolutModal.text1" />
      <BulletRow>
        <RazoruzuTrans
          i18nKey="vm_common:account.accountStatus.list.bankAccountVerification.modalsV2.revolutModal.helper1"
          components={{ u: Email }}
        />
      </BulletRow>
      <Paragraph textKey="vm_common:account.accountStatus.list.bankAccountVerification.modalsV2.revolutModal.or" />
      <BulletRow>
        <RazoruzuTrans
          i18nKey="vm_common:account.accountStatus.list.bankAccountVerification.modalsV2.revolutModal.helper2"
          components={{ u: Email }}
        />
      </BulletRow>
      <OperatorAccount />
      <Paragraph textKey="vm_common:account.accountStatus.list.bankAccountVerification.modalsV2.revolutModal.text2" />
      <Paragraph textKey="vm_common:account.accountStatus.list.bankAccountVerification.modalsV2.revolutModal.text3" />
    </Instructions>
  );
}

interface InstructionsProps {
  titleKey: string;
  testID: string;
  children: ReactNode;
}

/**
 * The frame of both instruction steps. It must be rendered inside the Stepper, whose `goBack` it
 * uses, and inside an open modal, which it closes. Back leaves only the step, while the button at
 * the bottom ends the whole modal.
 */
function Instructions({ titleKey, testID, children }: InstructionsProps) {
  const { t } = useRazoruzuTranslation();
  const { goBack } = useStepper();
  const close = useCloseModal();
  return (
    <Modal
      header={t(titleKey)}
      isClosable={false}
      onBack={goBack}
      content={
        <Box className="gap-3" testID={testID}>
          {children}
        </Box>
      }
      actionButtons={
        <Button
          size="big"
          title={t('vm_common:account.accountStatus.list.bankAccountVerification.modalsV2.close')}
          onPress={close}
        />
      }
    />
  );
}

/**
 * Takes a key and translates it here, so the steps above can be plain lists of keys without a `t`
 * of their own.
 */
function Paragraph({ textKey }: { textKey: string }) {
  const { t } = useRazoruzuTranslation();
  return <Text className="leading-5.5 text-card-foreground">{t(textKey)}</Text>;
}

function OperatorAccount() {
  const { t } = useRazoruzuTranslation();
  // The number is kept in the translations and used twice: shown just as it is written there, and
  // handed to BankAccountCopy, which copies only its digits. A country code in the translation
  // would be seen but not copied.
  const number = t('vm_common:account.accountStatus.list.bankAccount.quorlanAccountNumber');
  return (
    <Box>
      <Paragraph textKey="vm_common:account.accountStatus.list.bankAccountVerification.modalsV2.accountNumber" />
      <BankAccountCopy
        bankAccount={number}
        testID={AccountVerificationTestProps.bankNumberModalCopyButton}
      >
        <Text className="shrink text-xl font-semibold">{number}</Text>
      </BankAccountCopy>
    </Box>
  );
}

/** An address in a text, as a link to the mail app. */
function Email({ children }: { children: ReactNode }) {
  // The children may be one string or several pieces. `toArray` makes a flat list of either, and
  // the strings are joined without a gap, so "name@" and "host" give "name@host". Elements are
  // left out, as they cannot be part of an address.
  const address = Children.toArray(children)
    .filter((piece) => typeof piece === 'string')
    .join('');
  // The same string is the target and the visible text, so the marked part of a translation must
  // hold the address and nothing else.
  return (
    <Link inline target="_blank" href={`mailto:${address}`} className="underline">
      {address}
    </Link>
  );
}
