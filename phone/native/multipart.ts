/*
 * Builds the body of a multipart request in memory, with its content type. Each part becomes a
 * boundary line, its headers, a blank line and its content, and one closing boundary ends them
 * all.
 */
import { randomUUID } from 'node:crypto';
import { readPhoneFile } from './camera';

export interface FormPart {
  headers: [name: string, value: string][];
  string?: string | null;
  uri?: string | null;
}

/** As `constructMultipartBody` of NetworkingModule.kt. Throws what that reports as the failure. */
export function writeForm(parts: FormPart[], contentType = 'multipart/form-data') {
  if (!contentType.startsWith('multipart/')) throw new Error(`multipart != ${contentType}`);
  const boundary = randomUUID();
  const pieces = parts.map((part) => {
    const headers = part.headers.map(([name, value]) => `${name}: ${value}\r\n`).join('');
    return [`--${boundary}\r\n${headers}\r\n`, bytesOf(part), '\r\n'];
  });
  return {
    type: `${contentType}; boundary=${boundary}`,
    bytes: Buffer.concat(
      [...pieces.flat(), `--${boundary}--\r\n`].map((piece) => Buffer.from(piece)),
    ),
  };
}

function bytesOf({ headers, string, uri }: FormPart): string | Uint8Array {
  // Tested by type, so that an empty string remains a valid field.
  if (typeof string === 'string') return string;
  if (typeof uri !== 'string') throw new Error('Unrecognized FormData part.');
  // The name is compared as it stands, so it has to come in lower case.
  if (!headers.some(([name, value]) => name === 'content-type' && value))
    throw new Error('Binary FormData part needs a content-type header.');
  const bytes = readPhoneFile(uri);
  // An empty file passes, since an empty byte array is truthy; only a missing one throws here.
  if (!bytes) throw new Error(`Could not retrieve file for uri ${uri}`);
  return bytes;
}
