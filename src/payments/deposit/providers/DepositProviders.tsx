/*
 * Lets the customer pick a payment provider; the deposit form holds the choice, and nothing here
 * keeps a second copy. DepositProviders loads the choices, takes the first if the form has none,
 * and hands the list, the chosen code and the setter to one of two layouts. Narrow screens get a
 * single row that opens a modal, wider ones a radio group that unfolds. Both layouts read an empty
 * list as still loading, because a finished load without choices is caught before them.
 */
import { useCallback, useState } from 'react';
import { useWatch } from 'react-hook-form';
import { FadeIn } from 'react-native-reanimated';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useFocusEffect } from '@/kit/focus';
import { openModal } from '@/kit/modals';
import { AnimatedBox } from '@/kit/motion';
import { BreakpointsQuery, useResponsiveView } from '@/kit/responsive';
import { Box, Button, Text } from '@/kit/ui';
import { DataPreviewContainer } from '@/ui/data-preview';
import { SkeletonLoader } from '@/ui/skeleton';
import { LoadingFailed } from '@/ui/status';
import { useDepositForm } from '../form/depositForm';
import { DepositProviderItem } from './DepositProviderItem';
import { type DepositChoice, isChosen } from './depositProviders';
import { DepositProvidersModal, type ProviderListProps } from './DepositProvidersModal';
import { useDepositChoices } from './useDepositChoices';

/**
 * As high as a row's min-h-12.5, which is 12.5 × 4 = 50 at Tailwind's default spacing, so the list
 * does not jump when the choices arrive.
 */
const SKELETON_HEIGHT = 50;
const SHOWN_AT_FIRST = 2;
const UNFOLD = FadeIn.duration(200);

/** How the customer pays in. The first provider is taken until they choose another. */
export function DepositProviders() {
  const { t } = useRazoruzuTranslation();
  const { choices, isPending, refetch } = useDepositChoices();
  const { control, getValues, setValue, trigger } = useDepositForm();
  const chosenCode = useWatch({ control, name: 'selectedProvider' })?.paymentProvider;
  const isNarrow = useResponsiveView(BreakpointsQuery.isMobile);

  // The focus effect below depends on this function, so a new one on each render would run that
  // effect each time.
  const choose = useCallback(
    ({ provider }: DepositChoice) => {
      setValue('selectedProvider', provider);
      // Each provider has a smallest amount of its own.
      void trigger(['selectedProvider', 'amount']);
    },
    [setValue, trigger],
  );

  const [first] = choices;
  // Runs on focus and again when the choices arrive. getValues reads the form at that moment, so a
  // provider chosen earlier is not replaced on coming back.
  useFocusEffect(() => {
    if (first?.provider.paymentProvider && !getValues('selectedProvider')) choose(first);
  }, [first, choose, getValues]);

  // A failed load and an empty answer look alike here, and both offer a retry.
  if (!first && !isPending)
    return (
      <LoadingFailed
        title={t('vm_common:account.balance.deposit.loadingFailed')}
        onRetry={refetch}
        className="py-4"
      />
    );
  // These are two component types, so crossing the breakpoint mounts the other one afresh, and
  // ProviderPanel works out anew whether it starts unfolded.
  const List = isNarrow ? ChosenProvider : ProviderPanel;
  return <List choices={choices} chosenCode={chosenCode} onChoose={choose} />;
}

function ChosenProvider(props: ProviderListProps) {
  const { t } = useRazoruzuTranslation();
  const { choices, chosenCode } = props;
  const { isSubmitting } = useDepositForm().formState;
  if (choices.length === 0) return <SkeletonLoader height={SKELETON_HEIGHT} />;

  // Undefined in the first render with choices, before the effect has taken one, or if the chosen
  // code is not in the list. The row then holds only the button.
  const chosen = choices.find((choice) => isChosen(choice, chosenCode));
  return (
    <Box className="gap-2">
      <Text className="font-bold">{t('vm_common:account.balance.paymentMethod')}</Text>
      <Box className="min-h-12.5 flex-row items-center justify-between rounded-sm bg-muted px-3">
        {chosen && <ProviderMark choice={chosen} />}
        <ChangeButton
          disabled={isSubmitting}
          onPress={() => openModal('DepositProviders', <DepositProvidersModal {...props} />)}
        />
      </Box>
    </Box>
  );
}

/**
 * A logo replaces the visible name, so the name moves to the label for screen readers.
 */
function ProviderMark({ choice: { name, Logo } }: { choice: DepositChoice }) {
  if (!Logo) return <Text className="shrink">{name}</Text>;
  return (
    <Box accessible role="img" aria-label={name}>
      <Logo />
    </Box>
  );
}

/**
 * Shows two providers and unfolds the rest for good. With five choices and the fourth chosen,
 * slice(2) contains it, so the panel starts unfolded. That is worked out only on mounting: if the
 * choices are still loading then, the panel starts folded.
 */
function ProviderPanel({ choices, chosenCode, onChoose }: ProviderListProps) {
  const { t } = useRazoruzuTranslation();
  const { isSubmitting } = useDepositForm().formState;
  // On a phone that has just been unfolded the choice is made, and must be seen.
  const [isUnfolded, setUnfolded] = useState(() =>
    choices.slice(SHOWN_AT_FIRST).some((choice) => isChosen(choice, chosenCode)),
  );
  const title = t('vm_common:account.balance.paymentMethod');

  // The rows are locked during submission, so the choice on screen stays that of the order being
  // sent.
  const renderItem = (choice: DepositChoice) => (
    <DepositProviderItem
      key={choice.provider.providerId}
      choice={choice}
      disabled={isSubmitting}
      isChosen={isChosen(choice, chosenCode)}
      onPress={() => onChoose(choice)}
      withBorder
    />
  );
  return (
    <DataPreviewContainer title={title}>
      <Box role="radiogroup" aria-label={title} className="gap-3">
        {choices.length === 0 &&
          Array.from({ length: SHOWN_AT_FIRST }, (_, index) => (
            <SkeletonLoader key={index} height={SKELETON_HEIGHT} />
          ))}
        {choices.slice(0, SHOWN_AT_FIRST).map(renderItem)}
        {isUnfolded && (
          <AnimatedBox entering={UNFOLD} className="gap-3">
            {choices.slice(SHOWN_AT_FIRST).map(renderItem)}
          </AnimatedBox>
        )}
      </Box>
      {choices.length > SHOWN_AT_FIRST && !isUnfolded && (
        <ChangeButton onPress={() => setUnfolded(true)} />
      )}
    </DataPreviewContainer>
  );
}

/**
 * Shared by both layouts: it opens the modal in the narrow one and unfolds the list in the panel.
 */
function ChangeButton({ disabled, onPress }: { disabled?: boolean; onPress: () => void }) {
  const { t } = useRazoruzuTranslation();
  return (
    <Button
      variant="link"
      className="ml-auto"
      disabled={disabled}
      onPress={onPress}
      testID="payment-method-more-options-button"
    >
      {t('vm_common:account.balance.changePayment')}
    </Button>
  );
}
