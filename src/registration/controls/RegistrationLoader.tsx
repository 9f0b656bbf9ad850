import { Box } from '@/kit/ui';
import { SkeletonLoader } from '@/ui/skeleton';

/** In place of the page while an unfinished sign-up is fetched. */
export function RegistrationLoader() {
  return (
    <Box>
      <Block />
      <Block />
    </Box>
  );
}

function Block() {
  return (
    <Box className="gap-4 p-4">
      <SkeletonLoader height={24} className="w-[150px]" />
      <SkeletonLoader height={14} className="w-[200px]" />
      <SkeletonLoader height={47} />
      <SkeletonLoader height={47} />
    </Box>
  );
}
