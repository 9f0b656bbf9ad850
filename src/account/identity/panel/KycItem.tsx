import type { ReactElement, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useOwnModals } from '@/kit/modals';
import { Box, Text } from '@/kit/ui';
import { Button } from '@/ui/button';
import { CircleTick } from '@/ui/icons';
import { useTheme } from '@/ui/theme';
import { KycStatus } from './KycStatus';

interface KycItemProps {
  titleKey: string;
  isVerified?: boolean;
  /** What the customer has sent waits for a check. */
  isPending?: boolean;
  /** What the customer has to do elsewhere, or before the action can be taken. */
  hintKey?: string;
  /** The action. It goes once the step is done. */
  children?: ReactNode;
}

/** One step of the identity check. */
export function KycItem({ titleKey, isVerified, isPending, hintKey, children }: KycItemProps) {
  const { t } = useRazoruzuTranslation();
  const { colors } = useTheme().theme;
  return (
    <Box as="li" className="flex-row gap-3 border-t border-border py-3">
      <CircleTick
        width={20}
        height={20}
        color={isVerified ? colors.status.confirmation2 : colors.dark200}
      />
      <Box className="shrink grow">
        <Text className="text-md leading-5 text-card-foreground">{t(titleKey)}</Text>
        {!isVerified && children}
        {!isVerified && hintKey && (
          <Text className="text-md leading-5 text-card-foreground">{t(hintKey)}</Text>
        )}
      </Box>
      {isPending && !isVerified && <KycStatus type="progress" />}
    </Box>
  );
}

interface KycActionProps {
  titleKey: string;
  isLocked?: boolean;
  testID: string;
}

export function KycAction({
  titleKey,
  isLocked,
  testID,
  onPress,
}: KycActionProps & { onPress: () => void }) {
  const { t } = useRazoruzuTranslation();
  const { colors } = useTheme().theme;
  return (
    <Button
      size="big"
      variant="text"
      buttonStyle={styles.action}
      buttonTextStyle={[styles.label, !isLocked && { color: colors.brandYellow }]}
      title={t(titleKey)}
      disabled={isLocked}
      onPress={onPress}
      testID={testID}
    />
  );
}

/** Opens a modal, which closes when the step is done or its screen goes. */
export function KycModalAction({
  name,
  modal,
  ...action
}: KycActionProps & { name: string; modal: ReactElement }) {
  const openOwnModal = useOwnModals();
  return <KycAction {...action} onPress={() => openOwnModal(`kyc-verification-${name}`, modal)} />;
}

const styles = StyleSheet.create({
  action: { alignSelf: 'flex-start', paddingHorizontal: 0 },
  label: { fontWeight: '600', textAlign: 'left', textDecorationLine: 'none' },
});
