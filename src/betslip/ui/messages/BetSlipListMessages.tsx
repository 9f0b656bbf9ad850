/*
 * Renders the slip's messages as coloured boxes. The list comes from useShownMessages, and
 * messageEntryOf turns each code into a text key, a kind and options. Most texts only have their
 * places filled from the error's data, but two codes have components of their own: one reads the
 * departed selections from the store, the other contains a link.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { PROFILE_ROUTES } from '@/app/routes';
import {
  type BetSlipError,
  betSlipGoneSelector,
  InfoCodes,
  useBetSlipStore,
} from '@/betslip/model';
import { AnimatedBox, useFadeIn } from '@/kit/motion';
import { Box, Text } from '@/kit/ui';
import { Close } from '@/ui/icons';
import { IconButton } from '@/ui/primitives';
import { TextWithLinks } from '@/ui/text';
import { Colors, useTheme } from '@/ui/theme';
import { useScrollToEndOnMount } from '../selections/BetSlipListProvider';
import { pickInSentence, useSelectionNames } from '../selections/useSelectionNames';
import { useLeaveSlipFor } from '../sheet/modals';
import { useBetSlipMessages } from './BetSlipMessagesProvider';
import { fillPlaces, messageEntryOf, type NotificationType } from './messageTable';
import { useShownMessages } from './useShownMessages';

/**
 * The Record type makes the compiler ask for a colour as soon as a new kind is added.
 */
const GROUNDS: Record<NotificationType, string> = {
  success: Colors.status.confirmation1,
  failure: Colors.status.dangerous1,
  warning: Colors.status.warning1,
  info: Colors.status.info1,
};

export function BetSlipListMessages() {
  // The key is the code, so a message that stays in the list keeps its component and does not run
  // its mount effects again when others come or go. Codes must be unique in the list.
  return useShownMessages().map((message) => (
    <BetSlipListMessage key={`error.${message.errorCode}`} {...message} />
  ));
}

function BetSlipListMessage({ errorCode, errorData }: BetSlipError) {
  const { t } = useRazoruzuTranslation();
  // This removes from the list in BetSlipMessagesProvider. For a code that is not held there it
  // does nothing.
  const { removeMessages } = useBetSlipMessages();
  const fadeIn = useFadeIn();
  useScrollToEndOnMount();
  // The test id is the code unless the entry brings its own, as the entry for unknown codes does.
  // The rest keeps closable and hasAmounts.
  const { id = errorCode, message, notificationType, ...entry } = messageEntryOf(errorCode);

  // DepositMessage is given the translation key itself, while the other two branches get the
  // translated text.
  return (
    <AnimatedBox style={fadeIn}>
      <Box
        role={notificationType === 'failure' ? 'alert' : 'status'}
        aria-live="polite"
        className="flex-row rounded-sm"
        style={{ backgroundColor: GROUNDS[notificationType] }}
        testID={`BetSlipError.${id}`}
      >
        <Box className="flex-1 px-3 py-2.5">
          {errorCode === InfoCodes.BONUS_DEPOSIT ? (
            <DepositMessage text={message} />
          ) : (
            <Text className="text-md leading-4.5">
              {errorCode === InfoCodes.GONE ? (
                <GoneMessage text={t(message)} />
              ) : (
                fillPlaces(t(message), errorData, entry.hasAmounts)
              )}
            </Text>
          )}
        </Box>
        {entry.closable && (
          <IconButton
            icon={Close}
            width={12}
            hitSlop={0}
            aria-label={t('sb_base:close')}
            className="-ml-2 w-9 items-center justify-center"
            onPress={() => removeMessages([errorCode])}
          />
        )}
      </Box>
    </AnimatedBox>
  );
}

/** Names what has left the slip as its card did. */
function GoneMessage({ text }: { text: string }) {
  const namesOf = useSelectionNames();
  const gone = useBetSlipStore(betSlipGoneSelector).filter((selection) => selection !== null);
  // The names become one string, joined by commas, because the text has a single place for them.
  const names = gone.map((selection) =>
    pickInSentence(selection.eventName, namesOf(selection).selectionName),
  );
  return fillPlaces(text, { names: names.join(', ') });
}

function DepositMessage({ text }: { text: string }) {
  const leaveFor = useLeaveSlipFor();
  // The line height follows the theme's letter scale: at 1.5 it is 27 instead of 18.
  const white = { color: Colors.white, lineHeight: 18 * useTheme().theme.letterScale };
  const link = {
    text: 'sb_betSlipMessages:depositFunds',
    callback: () => leaveFor(PROFILE_ROUTES.DEPOSIT),
  };
  return (
    <TextWithLinks
      text={text}
      links={{ 0: link }}
      textStyle={white}
      actionStyle={white}
      testID="bonus-deposit-message"
    />
  );
}
