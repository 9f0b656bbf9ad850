/*
 * Draws the whole icon set by walking the exports of the icons module, so a new icon appears
 * without a change here. The logo and the navigation icons are taken out first, because they are
 * drawn at other sizes or in default and active pairs. Chevrons and the margin-zero gradient come
 * from modules of their own and close the section.
 */
import { Box, Text } from '@/kit/ui';
import { Chevron } from '@/ui/chevron';
import * as icons from '@/ui/icons';
import { MarginZeroGradient } from '@/ui/margin-zero';
import { Sample, Section } from '../Section';

/**
 * Whatever stays in `drawings` is rendered as a component, so `ICON_SIZE` is dropped under the
 * name `_`. Another export that is not a drawing has to be taken out here in the same way.
 */
const { Navigation, navigation, VectorLogo, ICON_SIZE: _, ...drawings } = icons;

// A drawing that has two names is shown once.
const NAMES = new Map(Object.entries(drawings).map(([name, Icon]) => [Icon, name]));

/**
 * For a drawing with two names the map keeps the later one, as a repeated key overwrites its
 * value. In the navigation sample, a name found in both objects is shown once, with the icons from
 * `Navigation`.
 */
export function IconsSection() {
  return (
    <Section title="Icons">
      <Sample label="VectorLogo">
        <Box className="flex-row items-end gap-4">
          <VectorLogo width={70} height={24} />
          <VectorLogo width={200} height={53} />
        </Box>
      </Sample>
      <Box className="flex-row flex-wrap gap-y-3">
        {[...NAMES].map(([Icon, name]) => (
          <Box key={name} className="w-1/3 items-center gap-1">
            <Icon width={32} height={32} />
            <Text className="text-sm">{name}</Text>
          </Box>
        ))}
      </Box>
      <Sample label="Navigation: default and active">
        <Box className="flex-row flex-wrap gap-y-3">
          {Object.entries({ ...navigation, ...Navigation }).map(([name, { Default, Active }]) => (
            <Box key={name} className="w-1/4 items-center gap-1">
              <Box className="flex-row gap-1">
                <Default />
                <Active />
              </Box>
              <Text className="text-xs">{name}</Text>
            </Box>
          ))}
        </Box>
      </Sample>
      <Sample label="Chevron">
        <Box className="flex-row">
          <Chevron />
          <Chevron direction="up" />
          <Chevron direction="right" />
          <Chevron direction="down" />
        </Box>
      </Sample>
      <Sample label="Margin zero">
        <MarginZeroGradient />
      </Sample>
    </Section>
  );
}
