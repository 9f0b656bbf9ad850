import { useQuery } from '@tanstack/react-query';
import { z } from 'zod';
import { isSignedInSelector, useAuthStore } from '@/app/auth';
import { fetchCdnDocument } from '@/app/cdn';
import { CALENDAR_CONFIG_PATH } from '@/app/endpoints';
import { FEATURES, isFeatureActiveSelector, useFeaturesStore } from '@/app/flags';
import { formatDate } from '@/app/format';
import { useToday } from '@/kit/clock';
import { listOf } from '@/kit/data';

const ActionSchema = z.object({
  /** The local day: "2025-12-06". */
  date: z.string(),
  /** "12,50 PLN" */
  amount: z.string(),
  description: z.string(),
});

/** What an editor gives away on a day that has no offer as its gift. */
export type CalendarAction = z.infer<typeof ActionSchema>;

const DocumentSchema = z.object({ days: listOf(ActionSchema) });

/** The actions of the document. */
export const parseCalendarConfig = (body: unknown): CalendarAction[] =>
  DocumentSchema.safeParse(body).data?.days ?? [];

const CalendarConfig = z.unknown().transform(parseCalendarConfig);

/** Today's action, if there is one, and the query of the document that tells. */
export function useCalendarTodayAction() {
  const today = useToday();
  const config = useCalendarConfig(toActionDate(today));
  return { action: findAction(config.data, today), config };
}

export const findAction = (actions: readonly CalendarAction[] | undefined, day: Date | number) =>
  actions?.find(({ date }) => date === toActionDate(day));

const toActionDate = (day: Date | number) => formatDate(day, 'YYYY-MM-DD', 'pl');

/** Cached for each day, since an editor may add to the document from day to day. */
function useCalendarConfig(date: string) {
  const isOn = useFeaturesStore(isFeatureActiveSelector(FEATURES.CALENDAR_ENABLED));
  const isSignedIn = useAuthStore(isSignedInSelector);
  return useQuery({
    queryKey: ['calendar-config', date],
    queryFn: ({ signal }) =>
      fetchCdnDocument(CALENDAR_CONFIG_PATH, CalendarConfig, {
        signal,
      }),
    enabled: isOn && isSignedIn,
    retry: 2,
  });
}
