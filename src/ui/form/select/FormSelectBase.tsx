/*
 * Shows the chosen entry in a frame and opens a modal with the whole list on a press. The props
 * that the frame alone needs are picked out, and the rest go to the list as they are.
 */
import { useRazoruzuTranslation } from '@/app/i18n';
import { ownValue } from '@/kit/data';
import { FormSelectList, type FormSelectListProps } from './FormSelectList';
import { SelectFrame } from './SelectFrame';
import { openSelectModal } from './selectModal';

export type FormSelectBaseProps = FormSelectListProps & {
  /** A translation key, like `placeholderText`. */
  header?: string;
  placeholderText?: string;
  disabled?: boolean;
  loading?: boolean;
  testID?: string;
};

export function FormSelectBase({
  header,
  placeholderText,
  disabled,
  loading,
  testID,
  ...list
}: FormSelectBaseProps) {
  const { t } = useRazoruzuTranslation();
  // Serves twice: as the header of the modal and as the name of the frame.
  const title = header && t(header);

  // The list element is made on the press, with the items and the value of that moment.
  const open = () =>
    openSelectModal({
      header: title,
      content: <FormSelectList {...list} />,
      contentScrollEnabled: false,
      // A sheet as high as its content would shrink away under the search line while one types.
      snapPoint: list.searchable ? '100%' : undefined,
    });

  return (
    <SelectFrame
      chosenLabel={ownValue(list.items, list.value ?? '')}
      disabled={disabled}
      loading={loading}
      name={title}
      onPress={open}
      placeholder={placeholderText && t(placeholderText)}
      testID={testID}
    />
  );
}
