import { LegacyImage } from '@/ui/images';

const ALL_SPORTS = '/graphical/sport/all-sports.svg';
const INTERNATIONAL = '/system/flags/International.svg';

interface Props {
  /** The name that the sport tree gives; without one a general picture shows. */
  icon?: string;
  size: number;
  alt?: string;
  testID?: string;
}

/** Both stand beside the names of what they picture, or in a button that has one. */
export function SportIcon({ icon, size, alt, testID }: Props) {
  return (
    <LegacyImage
      aria-hidden
      testID={testID}
      src={icon ? `/graphical/sport/${icon}.svg` : ALL_SPORTS}
      fallback={ALL_SPORTS}
      alt={alt ?? (icon && `${icon} sport icon`)}
      width={size}
      height={size}
    />
  );
}

export function CompetitionFlag({ icon, size, alt, testID }: Props) {
  return (
    <LegacyImage
      aria-hidden
      testID={testID}
      src={icon ? `/system/flags/${icon}.svg` : INTERNATIONAL}
      fallback={INTERNATIONAL}
      alt={alt}
      width={size}
      height={size}
    />
  );
}
