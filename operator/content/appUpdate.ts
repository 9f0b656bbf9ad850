/*
 * Answers the app's version check and serves the package that the answer links to. The package is
 * a block of zero bytes of a fixed size, which can be fetched from any starting point.
 */
import type { Forms } from '../frame/forms';
import { type Answer, type Call, content, withHeaders } from '../frame/http/route';

export const PACKAGE_PATH = '/download/kelvaro.apk';
const PACKAGE_BYTES = 4_000_000;

export function updateAnswer(updateStatus: string, origin: string, forms: Forms) {
  if (updateStatus === 'LATEST') return { updateStatus };
  const answer = {
    updateStatus,
    latestVersion: '1.1.0',
    downloadUrl: origin + PACKAGE_PATH,
    changelog: {
      title: '<p>Co nowego w wersji 1.1</p>',
      description:
        '<p>Dziękujemy, że grasz z nami. W tej wersji:</p><ul><li><b>szybszy kupon</b> i czytelniejsze zmiany kursów,</li><li>statystyki przy każdym meczu,</li><li>drobne poprawki.</li></ul>',
    },
  };
  return forms.leanOrNull(forms.lean(answer, ['latestVersion']), ['changelog']);
}

/** Only the size is real: no phone installs it. A download that broke off asks for the rest. */
export function appPackage({ headers }: Call): Answer {
  // Understands only an open-ended range: 'bytes=1000-' starts at 1000, while any other form is
  // answered with the whole package.
  const begin = Number(headers.range?.match(/^bytes=(\d+)-$/)?.[1] ?? 0);
  if (begin >= PACKAGE_BYTES) return { status: 416 };
  const part = content(
    'application/vnd.android.package-archive',
    Buffer.alloc(PACKAGE_BYTES - begin),
  );
  // The last position is inclusive, so a start at 1000 gives 'bytes 1000-3999999/4000000'.
  const range = `bytes ${begin}-${PACKAGE_BYTES - 1}/${PACKAGE_BYTES}`;
  return begin ? { ...withHeaders(part, { 'content-range': range }), status: 206 } : part;
}
