/*
 * Shows an info button that opens a dialog on political exposure. The button only hands the dialog
 * its title, content and closing action; the content is a component of its own that reads the
 * translations and the PEP regulation when it is rendered. Its three points share one link
 * definition, leading to the PDF of that regulation.
 */
import type { ReactNode } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { registrationTestProps } from '@/app/testIds';
import { openModal } from '@/kit/modals';
import { Box, Text, TouchableView } from '@/kit/ui';
import { REGULATION_TYPES, useRegulations } from '@/session/documents';
import { InfoSquare } from '@/ui/icons';
import { RazoruzuTrans, TextWithLinks } from '@/ui/text';
import { createThemedStyles } from '@/ui/theme';

/** Explains who counts as a politically exposed person. */
export function RegistrationPepTerms() {
  const { t } = useRazoruzuTranslation();

  // The content goes in as an element, so its hooks run inside the dialog and it renders again by
  // itself when the regulations change.
  const open = () =>
    openModal(registrationTestProps.infoDialogPEP, {
      header: t('vm_common:registrationForm.declarationPEP.dialog.title'),
      content: <RegistrationPepTermsContent />,
      actionButtons: [
        { children: t('vm_common:registrationForm.declarationPEP.dialog.button'), size: 'big' },
      ],
    });

  return (
    <TouchableView
      role="button"
      aria-label={t('vm_common:registrationForm.declarationPEP.dialog.title')}
      hitSlop={12}
      onPress={open}
      testID={registrationTestProps.infoButtonPEP}
    >
      <InfoSquare width={24} height={24} />
    </TouchableView>
  );
}

function RegistrationPepTermsContent() {
  const { t } = useRazoruzuTranslation();
  const { data: documents } = useRegulations();
  const styles = useStyles();
  // The link text is a translation key. Without a PEP entry among the documents the url is
  // undefined, and the dialog still renders.
  const listOfFunctions = {
    text: 'vm_common:registrationForm.declarationPEP.dialog.content.list.point1.links.listOfPublicFunctions',
    url: documents[REGULATION_TYPES.PEP]?.pdfUrl,
  };

  // The point number is part of the translation key, so a fourth point needs both a new text and a
  // longer array. Each point gets the link under index 0, with a text key that belongs to point1.
  return (
    <Box className="gap-3">
      <Text className="text-lg">
        {t('vm_common:registrationForm.declarationPEP.dialog.content.header')}
      </Text>
      {[1, 2, 3].map((point) => (
        <Box key={point} className="flex-row gap-2">
          <Text className="text-lg">•</Text>
          <Box className="shrink grow">
            <TextWithLinks
              text={`vm_common:registrationForm.declarationPEP.dialog.content.list.point${point}.mainText`}
              links={{ 0: listOfFunctions }}
              textStyle={styles.point}
              testID={registrationTestProps.privacyPolicyRegulation}
            />
          </Box>
        </Box>
      ))}
      <Text className="text-lg">
        <RazoruzuTrans
          i18nKey={'vm_common:registrationForm.declarationPEP.dialog.content.footer'}
          components={{ strong: Strong }}
        />
      </Text>
    </Box>
  );
}

/**
 * Stands in for the strong tag of the translated footer.
 */
function Strong({ children }: { children: ReactNode }) {
  return <Text className="font-bold">{children}</Text>;
}

const useStyles = createThemedStyles(({ colors, fonts }) => ({
  point: { ...fonts.default, color: colors.white },
}));
