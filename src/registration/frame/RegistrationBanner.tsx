/*
 * Shows a wide banner picture whose address contains the current language, so another language
 * brings another picture.
 */
import { CDN_MAP_URL } from '@/app/endpoints';
import { useLanguage } from '@/app/i18n';
import { registrationTestProps } from '@/app/testIds';
import { Image } from '@/ui/images';

export function RegistrationBanner() {
  const language = useLanguage();
  return (
    <Image
      src={`${CDN_MAP_URL}/registration-banner/${language}/banner.png`}
      className="aspect-[4.16] w-full"
      testID={registrationTestProps.banner}
    />
  );
}
