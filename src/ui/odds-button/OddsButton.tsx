import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { formatOdds } from '@/app/format';
import { useRazoruzuTranslation } from '@/app/i18n';
import { BasePressable } from '@/kit/ui';
import { LockBetIcon } from '@/ui/icons';
import { SmallName } from '../text';
import { MarkArrow, MarkContext, MarkEdge, PriceContext, PriceText } from './movingParts';
import { useOddsButtonStyles } from './useOddsButtonStyles';
import { useOddsMark } from './useOddsMark';

export interface OddsButtonProps {
  odds?: number;
  /** The selection is on the bet slip. */
  active?: boolean;
  /** A padlock in place of the price; takes no press. */
  isLocked?: boolean;
  /** Dimmed, with a dash in place of the price; takes no press. */
  isBlocked?: boolean;
  /** Whether a change of the price is marked. */
  isChangeOddsType?: boolean;
  /** One line above the price. */
  additionalText?: string;
  onPress?: () => void;
  /** For a screen reader, where the texts on the button do not say what the price is for. */
  'aria-label'?: string;
  testID?: string;
  oddsTestID?: string;
  additionalTextTestID?: string;
  buttonStyle?: StyleProp<ViewStyle>;
  oddsTextStyle?: StyleProp<TextStyle>;
  additionalTextStyle?: StyleProp<TextStyle>;
}

/** Hundreds stand on one screen: it reads no store, and holds a timer only while it is marked. */
export function OddsButton({
  odds,
  active = false,
  isLocked = false,
  isBlocked = false,
  isChangeOddsType = true,
  additionalText,
  onPress,
  'aria-label': label,
  testID,
  oddsTestID = 'odds',
  additionalTextTestID,
  buttonStyle,
  oddsTextStyle,
  additionalTextStyle,
}: OddsButtonProps) {
  const styles = useOddsButtonStyles();
  const { changeOddsType, clearMark } = useOddsMark({ odds, isLocked, isChangeOddsType });
  const isActive = active && !isLocked;
  const isClosed = isLocked || isBlocked;

  function press() {
    if (!onPress) return;
    clearMark();
    onPress();
  }

  const frame = (
    <BasePressable
      testID={testID}
      aria-label={label}
      aria-pressed={isActive}
      disabled={isClosed}
      onPress={press}
      style={[
        styles.box,
        !!additionalText && styles.boxWithText,
        isActive && styles.boxActive,
        isBlocked && styles.boxBlocked,
        buttonStyle,
      ]}
    >
      {!!additionalText && !isClosed && (
        <SmallName
          testID={additionalTextTestID}
          style={[styles.additionalText, isActive && styles.textActive, additionalTextStyle]}
        >
          {additionalText}
        </SmallName>
      )}
      <View style={styles.content}>
        {isLocked ? (
          <View testID="odds-button-padlock">
            <LockBetIcon width={24} height={24} />
          </View>
        ) : (
          <PriceText
            testID={oddsTestID}
            style={[isActive && styles.textActive, isBlocked && styles.priceBlocked, oddsTextStyle]}
          />
        )}
        <MarkArrow isActive={isActive} />
      </View>
      {!isLocked && <MarkEdge />}
      {isClosed && <ClosedCover />}
    </BasePressable>
  );

  return (
    <PriceContext value={isBlocked ? '-' : formatOdds(odds ?? 0)}>
      <MarkContext value={changeOddsType}>{frame}</MarkContext>
    </PriceContext>
  );
}

/**
 * Says to a screen reader what the padlock or the dash shows, and takes the touch that a disabled
 * pressable would let through to the row, which opens the event.
 */
function ClosedCover() {
  const { t } = useRazoruzuTranslation();
  return (
    <View
      role="img"
      aria-label={t('sb_base:oddsButton.locked')}
      style={StyleSheet.absoluteFill}
      onStartShouldSetResponder={() => true}
    />
  );
}
