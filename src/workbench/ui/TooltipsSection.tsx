/*
 * Shows a tooltip trigger for each placement, then the tooltip's content components on their own,
 * without a trigger, so their layout is visible at once. The description is given as an HTML
 * string with a paragraph and a list.
 */
import { Box, Text } from '@/kit/ui';
import { Tooltip, TooltipContent, TooltipDescription, TooltipExampleText } from '@/ui/tooltip';
import { Sample, Section } from '../Section';

/**
 * The order sets the position in the row: 'right' comes first and 'left' last, so both outer
 * tooltips open towards the middle. The const assertion keeps the literal types.
 */
const PLACEMENTS = ['right', 'top', 'bottom', 'left'] as const;

export function TooltipsSection() {
  return (
    <Section title="Tooltips">
      <Box className="flex-row justify-between">
        {PLACEMENTS.map((placement) => (
          <Tooltip
            key={placement}
            placement={placement}
            content="Kurs po odliczeniu podatku"
            trigger={<Text className="rounded-sm bg-muted px-3 leading-10">{placement}</Text>}
            testID={`tooltip-${placement}`}
          />
        ))}
      </Box>
      <Sample label="The explanation of a market">
        <TooltipContent>
          <TooltipDescription html="<p>Typujesz, czy <b>obie drużyny</b> strzelą gola.</p><ul><li>Liczy się regulaminowy czas gry.</li><li>Gole samobójcze są wliczane.</li></ul>" />
          <TooltipExampleText>Przykład: przy wyniku 2:1 wygrywa „Tak”.</TooltipExampleText>
        </TooltipContent>
      </Sample>
    </Section>
  );
}
