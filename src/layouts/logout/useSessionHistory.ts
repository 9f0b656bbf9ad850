import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { askAccount, useUserQuery } from '@/app/account';
import { formatActivityTime, MINUTE_MS } from './activityTime';
import { SessionHistory } from './schemas';

/** How long the customer has been signed in today. It goes on by the phone's clock, without asking. */
export function useSessionHistory() {
  const [nowMs, setNowMs] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => setNowMs(Date.now()), MINUTE_MS);
    return () => clearInterval(timer);
  }, []);

  const day = dayjs(nowMs).format('DD-MM-YYYY');
  const { data = [], isLoading } = useUserQuery({
    queryKey: ['sessionHistory', day],
    isBackground: true,
    queryFn: () => askAccount(`/customer/session/session-history/${day}/${day}`, SessionHistory),
  });
  return { time: formatActivityTime(data, nowMs), isLoading };
}
