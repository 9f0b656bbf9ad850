import { askAccount, useUserQuery } from '@/app/account';
import { formatDate } from '@/app/format';
import { useClock, useToday } from '@/kit/clock';
import { formatActivityTime } from './activityTime';
import { SessionHistory } from './schemas';

/** How long the customer has been signed in today. It goes on by the phone's clock, without asking. */
export function useSessionHistory() {
  const midnightMs = useToday();
  const day = formatDate(midnightMs, 'DD-MM-YYYY', 'pl');
  const { data = [], isLoading } = useUserQuery({
    queryKey: ['sessionHistory', day],
    failureToast: 'never',
    queryFn: () => askAccount(`/customer/session/session-history/${day}/${day}`, SessionHistory),
  });
  const time = useClock((now) => formatActivityTime(data, { midnightMs, nowMs: now.getTime() }));
  return { time, isLoading };
}
