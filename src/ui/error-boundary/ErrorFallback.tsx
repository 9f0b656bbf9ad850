/*
 * The view that takes the place of content that failed to render: a picture, a message and a
 * button to try again. The button calls `resetErrorBoundary`, on which the boundary forgets the
 * error and renders its children anew; if they throw again, this view returns.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { Box, type FallbackProps } from '@/kit/ui';
import { Error as ErrorPicture } from '@/ui/icons';
import { Button } from '../button';
import { NoResultsView } from '../status';
import { createThemedStyles } from '../theme';

/**
 * Takes only the reset from the boundary's props, so the user reads the same text whatever the
 * error was.
 */
export function ErrorFallback({ resetErrorBoundary }: FallbackProps) {
  const { t } = useRazoruzuTranslation();
  const styles = useStyles();

  return (
    <Box role="alert" aria-live="polite" style={styles.screen}>
      <NoResultsView
        testID="noResultsView"
        icon={<ErrorPicture width={90} height={90} />}
        title={t('sb_sports:error')}
        description={t('sb_sports:errorDescription')}
        containerStyle={styles.message}
        titleStyle={styles.title}
      />
      <Button
        testID="errorFallbackResetButton"
        size="big"
        title={t('sb_sports:refresh')}
        buttonStyle={styles.button}
        onPress={resetErrorBoundary}
      />
    </Box>
  );
}

/**
 * `flexGrow` lets the view fill a taller parent, so that its content is centred there. The button
 * takes the full width up to 350.
 */
const useStyles = createThemedStyles(({ colors, spacing }) => ({
  screen: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 20,
    backgroundColor: colors.dark800,
  },
  message: { maxWidth: 400, paddingTop: 15, paddingBottom: 20 },
  title: { marginTop: spacing.md },
  button: { width: '100%', maxWidth: 350 },
}));
