import { CDN_MAP_URL } from '@/app/endpoints';
import { useRazoruzuTranslation } from '@/app/i18n';
import { registrationTestProps } from '@/app/testIds';
import { Image } from '@/ui/images';

export function RegistrationBanner() {
  const { i18n } = useRazoruzuTranslation();
  return (
    <Image
      src={`${CDN_MAP_URL}/registration-banner/${i18n.language}/banner.png`}
      className="aspect-[4.16] w-full"
      testID={registrationTestProps.banner}
    />
  );
}
