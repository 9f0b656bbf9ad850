import type { ReactElement } from 'react';
import { useRazoruzuTranslation } from '@/app/i18n';
import { cn } from '@/kit/styles';
import { Box } from '@/kit/ui';
import { CardText } from './CardText';
import { useIsInDetails } from './readyBets';

interface Step {
  texts: ReactElement;
  leftComponent?: ReactElement;
  rightComponent?: ReactElement;
}

interface Props {
  steps: Step[];
  testID: string;
}

/** What is beyond them is only counted on a card. The details show all. */
const LEGS_ON_A_CARD = 3;

/** The legs of a ready-made bet, strung on a line. They share the height that the list is given. */
export function SelectionStepperList({ steps, testID }: Props) {
  const { t } = useRazoruzuTranslation();
  const visible = useIsInDetails() ? steps : steps.slice(0, LEGS_ON_A_CARD);
  const leftOut = steps.length - visible.length;

  return (
    <>
      {visible.map((step, index) => (
        <SelectionStepperItem
          key={index}
          {...step}
          testID={testID}
          isLastElement={index === steps.length - 1}
        />
      ))}
      {leftOut > 0 && (
        <SelectionStepperItem
          testID="selection-stepper-item-has-more"
          isLastElement
          className="grow-0"
          texts={
            <CardText className="text-md leading-4.5 text-base-100">
              {t('sb_base:more', { value: leftOut })}
            </CardText>
          }
        />
      )}
    </>
  );
}

interface ItemProps extends Step {
  isLastElement: boolean;
  className?: string;
  testID: string;
}

function SelectionStepperItem(props: ItemProps) {
  const { texts, leftComponent, rightComponent, isLastElement, className, testID } = props;
  // On a card the rows get their spacing from the height that is left.
  const spacing = useIsInDetails() ? 'pb-3' : 'pb-1';
  return (
    <Box testID={testID} className={cn('grow flex-row gap-2', className)}>
      {leftComponent}
      <Box>
        {/* It runs on into the next row, up to that row's ring. */}
        {!isLastElement && <Box className="absolute top-2 -bottom-2 left-0.75 w-px bg-primary" />}
        <Box className="mt-1.5 size-1.75 rounded-md border-2 border-primary bg-background" />
      </Box>
      <Box className={cn('flex-1', !isLastElement && spacing)}>{texts}</Box>
      {rightComponent}
    </Box>
  );
}
