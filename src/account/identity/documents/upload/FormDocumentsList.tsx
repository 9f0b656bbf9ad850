/*
 * Draws a row for each chosen file, with its name, size and a button to remove it. It keeps no
 * state: a removal hands a new array to `onChange`, and the rows change when the parent passes
 * that array back as `files`.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import type { DocumentFile } from '@/identity-documents';
import { Box, Text } from '@/kit/ui';
import { Delete } from '@/ui/icons';
import { IconButton } from '@/ui/primitives';
import { useTheme } from '@/ui/theme';

/**
 * 1,572,864 bytes read as 1.50MB, and a file of 5,000 bytes rounds down to 0.00MB.
 */
const BYTES_PER_MB = 1024 * 1024;

interface FormDocumentsListProps {
  files: DocumentFile[];
  disabled: boolean;
  onChange: (files: DocumentFile[]) => void;
}

/** The files chosen so far, each with the way to take it out again. */
export function FormDocumentsList({ files, disabled, onChange }: FormDocumentsListProps) {
  const { t } = useRazoruzuTranslation();
  const { colors } = useTheme().theme;
  // Files are told apart by place, not by name, since two may share a name. Removing place 1 of
  // three keeps places 0 and 2.
  return files.map(({ name, size }, index) => (
    <Box key={index} className="flex-row items-center gap-3 rounded-md bg-base-800 p-3">
      <Text numberOfLines={1} ellipsizeMode="middle" className="shrink grow text-md">
        {name}
      </Text>
      <Text className="shrink-0 text-md font-bold">{`${(size / BYTES_PER_MB).toFixed(2)}MB`}</Text>
      <IconButton
        icon={Delete}
        width={15}
        height={15}
        color={colors.status.dangerous2}
        aria-label={t('vm_common:account.documents.removeFile', { name })}
        disabled={disabled}
        onPress={() => onChange(files.filter((_, place) => place !== index))}
      />
    </Box>
  ));
}
