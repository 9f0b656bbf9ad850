/*
 * Shows the chosen option in a frame and opens the full list in a modal when pressed. A choice is
 * reported through `onChange` and closes the modal; the value itself stays with the parent.
 */
import { Box } from '@/kit/ui';
import { closeSelectModal, openSelectModal, SelectFrame } from '@/ui/form';
import { DropdownOption, type DropdownChoice, type DropdownValue } from './DropdownOption';

export type DropdownProps = {
  options?: readonly DropdownChoice[];
  value?: DropdownValue;
  onChange: (value: DropdownValue) => void;
  /** Heads the opened list. */
  label?: string;
  placeholder?: string;
  disabled?: boolean;
  testID?: string;
};

export function Dropdown({ options = [], value, onChange, label, ...frame }: DropdownProps) {
  const choose = (chosen: DropdownValue) => {
    onChange(chosen);
    closeSelectModal();
  };
  const list = (
    <Box role="radiogroup">
      {options.map((option) => (
        <DropdownOption
          key={option.value}
          isSelected={option.value === value}
          onSelect={choose}
          option={option}
        />
      ))}
    </Box>
  );

  // A value that matches no option gives the frame no `chosenLabel`. The placeholder heads the
  // list if there is no label.
  return (
    <SelectFrame
      {...frame}
      chosenLabel={options.find((option) => option.value === value)?.label}
      name={label}
      onPress={() => openSelectModal({ header: label ?? frame.placeholder, content: list })}
    />
  );
}
