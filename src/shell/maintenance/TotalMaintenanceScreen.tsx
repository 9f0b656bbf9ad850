/*
 * Fills the screen with a notice of total maintenance: logo, gears, title, apology and, when it is
 * known, the planned end of the work. The language picks the texts from the table below, while the
 * end date comes from the maintenance store and is formatted for display.
 */
import { DATE_FORMATS, useDateFormats } from '@/app/format';
import { useLanguage } from '@/app/i18n';
import {
  MAINTENANCE_MODE_TYPE,
  maintenanceInForceSelector,
  useMaintenanceModeStore,
} from '@/app/maintenance';
import { Box, Text } from '@/kit/ui';
import { Logo } from '../Logo';
import { Service } from './Service';

// Built in, so that the notice depends on nothing that the maintenance could have taken down.
const TRANSLATIONS = {
  pl: {
    title: 'Prace serwisowe w trakcie',
    description: 'Planowane zakończenie prac:',
    description2: 'Przepraszamy za niedogodności.',
  },
  en: {
    title: 'Service work in progress',
    description: 'Planned restoration of the website:',
    description2: 'Sorry for the inconvenience.',
  },
};

/**
 * Made once outside the component, so that each render passes the store the same selector.
 */
const windowInForceSelector = maintenanceInForceSelector(
  MAINTENANCE_MODE_TYPE.TOTAL_MAINTENANCE_MODE,
);

export function TotalMaintenanceScreen() {
  // The language must be a key of the table, so a further language needs its own entry there.
  const texts = TRANSLATIONS[useLanguage()];
  const endDate = useMaintenanceModeStore(windowInForceSelector)?.endDate;
  const { getFormattedDate } = useDateFormats();
  // Without a window in force, or without an end date in it, the formatter is not called and
  // plannedEnd stays falsy. The whole date block then drops out, while the title and the apology
  // remain.
  const plannedEnd = endDate && getFormattedDate(endDate, DATE_FORMATS.FORMAT_DAY_MONTH_YEAR_HH_MM);

  return (
    <Box className="flex-1 bg-background" testID="total-maintenance-mode">
      <Box className="h-14 items-center justify-center bg-base-900">
        <Logo width={120} height={32} />
      </Box>
      <Box className="flex-1 items-center justify-center px-6 pb-14">
        <Service width={87} height={69} />
        <Text as="h1" className="mt-6 mb-3 text-center text-2xl font-semibold">
          {texts.title}
        </Text>
        {plannedEnd ? (
          <Box className="mb-8 items-center gap-1">
            <Text className="text-center text-muted-foreground">{texts.description}</Text>
            <Text className="text-xl font-semibold text-primary">{plannedEnd}</Text>
          </Box>
        ) : null}
        <Text className="text-center text-muted-foreground">{texts.description2}</Text>
      </Box>
    </Box>
  );
}
