/*
 * Displays the current theme's colours and fonts by listing whatever the theme object holds, so a
 * new role appears without a change here. The swatches and font lines use values read through
 * useTheme, while the nested boxes use the bg-muted class under two providers.
 */
import { Box, Text } from '@/kit/ui';
import { ThemeProvider, themes, useTheme } from '@/ui/theme';
import { Sample, Section } from '../Section';

export function ThemeSection() {
  const { name, colors, fonts } = useTheme().theme;
  // Status colours are a nested group, so they are taken out and spread back in next to the other
  // roles. Left in place, 'status' would be one entry with an object as its backgroundColor.
  const { status, ...roles } = colors;

  return (
    <Section title={`Theme: ${name}`}>
      <Sample label="Colours">
        <Box className="flex-row flex-wrap gap-2">
          {Object.entries({ ...roles, ...status }).map(([role, backgroundColor]) => (
            <Box key={role} className="w-26 gap-0.5">
              <Box className="h-5 rounded-sm border border-border" style={{ backgroundColor }} />
              <Text className="text-sm">{role}</Text>
            </Box>
          ))}
        </Box>
      </Sample>
      <Sample label="Class names follow the nearest provider">
        <ThemeProvider initialTheme={themes.fantasy}>
          <Box testID="fantasy-scope" className="bg-muted p-3">
            <ThemeProvider initialTheme={themes.dark}>
              <Box testID="dark-scope" className="h-5 bg-muted" />
            </ThemeProvider>
          </Box>
        </ThemeProvider>
      </Sample>
      <Sample label="Font roles">
        {Object.entries(fonts).map(([role, style]) => (
          <Text key={role} style={style}>{`${role}: Zażółć gęślą jaźń`}</Text>
        ))}
      </Sample>
    </Section>
  );
}
