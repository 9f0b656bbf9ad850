import { Box, Text } from '@/kit/ui';
import { useTheme } from '@/ui/theme';
import { Sample, Section } from '../Section';

export function ThemeSection() {
  const { name, colors, fonts } = useTheme().theme;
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
      <Sample label="Font roles">
        {Object.entries(fonts).map(([role, style]) => (
          <Text key={role} style={style}>{`${role}: Zażółć gęślą jaźń`}</Text>
        ))}
      </Sample>
    </Section>
  );
}
