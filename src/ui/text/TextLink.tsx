import { useRazoruzuTranslation } from '@/app/i18n';
import { Text } from '@/kit/ui';
import { Link } from '@/ui/link';
import { LinkPlaces } from './LinkPlaces';
import { splitLinkPlaces } from './splitLinkPlaces';

interface TextLinkProps {
  /** A translation key, with "|ANCHOR:id|" in its text where a link stands. */
  text: string;
  links?: Record<string, { text: string; href: string }>;
  className?: string;
  testID?: string;
}

/** A translated text whose links open places inside the app. */
export function TextLink({ text, links = {}, className, testID }: TextLinkProps) {
  const { t } = useRazoruzuTranslation();

  return (
    <Text className={className} testID={testID}>
      <LinkPlaces
        pieces={splitLinkPlaces(t(text))}
        links={links}
        renderLink={(link) => (
          <Link
            inline
            href={link.href}
            testID={testID && `${testID}-link`}
            className="font-semibold underline"
          >
            {t(link.text)}
          </Link>
        )}
      />
    </Text>
  );
}
