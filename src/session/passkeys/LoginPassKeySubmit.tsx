/*
 * Puts a passkey button on the login screen when passkeys are supported and a login is remembered
 * on this device. The login comes from storage after the first render, so nothing shows at first.
 * Once the button mounts it starts one sign-in without a press, and later presses go through the
 * same wrapped function.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { useFocusEffect } from '@/kit/focus';
import { useOneAtATime } from '@/kit/hooks';
import { Passkey } from '@/ui/icons';
import { IconButton } from '@/ui/primitives';
import { createThemedStyles } from '@/ui/theme';
import { enrolledLogin } from './enrolledLogin';
import { usePassKeySignIn } from './usePassKeySignIn';
import { usePassKeySupported } from './usePassKeySupported';

export function LoginPassKeySubmit() {
  const isSupported = usePassKeySupported();
  const [username, setUsername] = useState<string | null>(null);
  useEffect(() => void enrolledLogin.read().then(setUsername), []);

  return isSupported && username ? <PassKeyButton username={username} /> : null;
}

/** Starts by itself once; the button is for a second try. */
function PassKeyButton({ username }: { username: string }) {
  const { t } = useRazoruzuTranslation();
  const styles = useStyles();
  const { mutateAsync, isPending } = usePassKeySignIn();
  // A ref and not state: signInWithPassKey calls isWanted only after the server has answered, and
  // must learn the focus of that moment, not that of the render which began the request.
  const hasFocus = useRef(false);
  useFocusEffect(() => {
    hasFocus.current = true;
    return () => {
      hasFocus.current = false;
    };
  }, []);
  const signIn = useOneAtATime(() => mutateAsync({ username, isWanted: () => hasFocus.current }));
  // Lets the effect below run on mount alone and still call the function of the latest render.
  const signInAtOnce = useEffectEvent(signIn);
  useEffect(() => signInAtOnce(), []);

  return (
    <IconButton
      icon={Passkey}
      hitSlop={0}
      style={styles.button}
      aria-label={t('vm_common:loginForm.passkey.signIn')}
      disabled={isPending}
      onPress={() => signIn()}
      testID="login-passkey-button"
    />
  );
}

const useStyles = createThemedStyles(({ colors, radius }) => ({
  button: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.white,
    borderRadius: radius.sm,
  },
}));
