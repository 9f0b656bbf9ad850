import { useUnifiedRouter } from '@/app/router';
import { DASHBOARD_ROUTES } from '@/app/routes';
import { Box } from '@/kit/ui';
import { PaymentStatusView, type StatusLook } from './PaymentStatusView';

/** What the sheet says on a narrow window, above the form of a wide one. */
export function StatusPanel({ look }: { look: StatusLook }) {
  const router = useUnifiedRouter();
  return (
    <Box className="w-full max-w-[514px] self-center p-4 pb-0">
      <PaymentStatusView look={look} onGoOn={() => router(DASHBOARD_ROUTES.POPULAR.navigate)} />
    </Box>
  );
}
