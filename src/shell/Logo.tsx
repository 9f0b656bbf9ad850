import { VectorLogo } from '@/ui/icons';
import { LegacyImage } from '@/ui/images';

/** The operator's current logo; the built-in one when the content server does not give it. */
export function Logo({ width = 70, height = 24 }: { width?: number; height?: number }) {
  return (
    <LegacyImage
      src="/system/navigation/Logo.svg"
      width={width}
      height={height}
      priority="high"
      alt="Kelvaro logo"
      testID="logo"
      fallback={<VectorLogo width={width} height={height} />}
    />
  );
}
