/*
 * Shows pictures, links, sensitive text and a web view in their main situations. The picture row
 * pairs a real flag with a source that holds no image, to bring out the fallback and loading
 * states next to the normal one. The web view reports its address into local state, and the label
 * above it shows the last part of that address.
 */
import { useState } from 'react';
import { CDN_ICON_URL } from '@/app/endpoints';
import { Box, Text } from '@/kit/ui';
import { Navigation } from '@/ui/icons';
import { Image, LegacyImage } from '@/ui/images';
import { Link } from '@/ui/link';
import { SensitiveText } from '@/ui/sensitive-text';
import { Skeleton } from '@/ui/skeleton';
import { WebView } from '@/ui/web-view';
import { Sample, Section } from '../Section';

/**
 * A path without a host. `LegacyImage` is given it as it stands, while `Image` and `WebView` are
 * given it joined to `CDN_ICON_URL`.
 */
const FLAG = '/system/flags/Poland.svg';
/**
 * A PNG data URI with nothing after the comma, so there is no picture to show and no server is
 * asked for one.
 */
const BROKEN = 'data:image/png;base64,';

export function ContentSection() {
  // Set by the web view's `onChange`. The label keeps what follows the last slash: an address
  // ending in `/flags/Poland.svg` is shown as `Poland.svg`.
  const [address, setAddress] = useState('');
  const size = { width: 40, height: 40 };
  return (
    <Section title="Pictures, links and secrets">
      <Sample label="From the server, fallback path, fallback element, cached, never loaded">
        <Box className="flex-row gap-2">
          <LegacyImage {...size} src={FLAG} alt="Polska" />
          <LegacyImage {...size} src={BROKEN} fallback="/system/flags/International.svg" />
          <LegacyImage {...size} src={BROKEN} fallback={<Navigation.Sports.Default {...size} />} />
          <Image
            {...size}
            src={CDN_ICON_URL + FLAG}
            alt="Polska"
            loading={<Skeleton className="flex-1" />}
          />
          <Image {...size} src={BROKEN} loading={<Skeleton className="flex-1" />} />
        </Box>
      </Sample>
      <Sample label="Links: out of the app, within it, inside a text">
        <Box className="flex-row gap-6 py-2">
          <Link href="mailto:pomoc@example.com" name="Napisz do nas" />
          <Link href="/workbench/events">Wiersze wydarzeń</Link>
        </Box>
        <Text>
          Przeczytaj{' '}
          <Link
            inline
            href="https://example.com"
            target="_blank"
            className="text-primary underline"
          >
            regulamin
          </Link>{' '}
          przed grą.
        </Text>
      </Sample>
      <Sample label="Sensitive text">
        <SensitiveText>90010112345</SensitiveText>
      </Sample>
      <Sample label={`Web view at: ${address.split('/').at(-1)}`}>
        <WebView
          src={CDN_ICON_URL + FLAG}
          title="Polska"
          className="h-16 rounded-sm"
          onChange={setAddress}
        />
      </Sample>
    </Section>
  );
}
