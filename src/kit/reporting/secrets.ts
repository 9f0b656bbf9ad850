const HIDDEN = '[hidden]';
const MAX_DEPTH = 8;

/** Members that hold a request, a form's values or a console call's arguments: dropped whole. */
const CARRIERS =
  /^(?:body|headers|cookies?|query|query_string|http\.query|http\.fragment|params|config|request|response|values|variables|input|arguments)$/i;

const SECRET_WORDS = [
  'password|token|secret|credential|authorization|x-odds-session',
  // The session history's name for a token, in the platform's own spelling.
  'sesionUUID',
  // A passkey's handle can be exchanged for a session.
  'userHandle',
  '(?:verification|activation|blik|sms|voucher)Code|(?:old|new)Value',
  'pesel|personalIdentificationNumber|(?:document|account)Number|iban',
].join('|');
const SECRET_NAME = new RegExp(SECRET_WORDS, 'i');
const SECRET_IN_JSON = new RegExp(
  `("[\\w-]*(?:${SECRET_WORDS})[\\w-]*"\\s*:\\s*)(?:"(?:[^"\\\\]|\\\\.)*"?|\\d+)`,
  'gi',
);

/** As a form sends them, and as a header is written. */
const SECRET_IN_FORM = new RegExp(`((?:${SECRET_WORDS})[\\w-]*=)[^\\s&"]+`, 'gi');
const SESSION_HEADER = /(x-odds-session\s*:\s*)[^\s,;"]+/gi;

/**
 * A body that holds nothing but `code` carries a passkey's handle. Beside other members, `code`
 * explains a failure.
 */
const LONE_CODE_IN_JSON = /(\{\s*"code"\s*:\s*)"[^"]*"(?=\s*\})/g;

/** A query or a fragment: "?" or "#", then a parameter with a value. Offer ids hold "#" but no "=". */
const QUERY = /[?#][^\s"?#=]+=[^\s"]*/g;

/** In an address, what follows one of these words is a token, a code or a personal value. */
const SECRET_PATH =
  /\b(customerBalance|new-password|validators\/unique|startRegistration|startAuthentication)\/[^\s"]+/g;

export function stripText(text: string): string {
  const stripped = text
    .replace(QUERY, '')
    .replace(SECRET_PATH, `$1/${HIDDEN}`)
    .replace(SECRET_IN_JSON, `$1"${HIDDEN}"`)
    .replace(LONE_CODE_IN_JSON, `$1"${HIDDEN}"`)
    .replace(SECRET_IN_FORM, `$1${HIDDEN}`)
    .replace(SESSION_HEADER, `$1${HIDDEN}`);
  // JSON within JSON: its quotes are escaped, and hide the names from the patterns.
  return stripped.includes('\\"') ? stripText(stripped.replace(/\\(["\\])/g, '$1')) : stripped;
}

export function stripRecord(record: object, depth = 0): Record<string, unknown> {
  if (isLoneCode(record)) return { code: HIDDEN };
  return Object.fromEntries(
    Object.entries(record).map(([name, value]) => [
      name,
      CARRIERS.test(name) || SECRET_NAME.test(name) ? HIDDEN : stripValue(value, depth + 1),
    ]),
  );
}

/** An error is copied without its own members: an HTTP client's error carries the whole request. */
export function stripThrown(thrown: unknown): unknown {
  if (!(thrown instanceof Error)) return stripValue(thrown, 0);
  const copy = new Error(stripText(thrown.message));
  copy.name = thrown.name;
  // Only the message is stripped. In the frames' addresses the line numbers follow a query, and
  // would be cut off with it.
  copy.stack = thrown.stack?.replace(thrown.message, () => copy.message);
  return copy;
}

function isLoneCode(record: object): boolean {
  return 'code' in record && typeof record.code === 'string' && Object.keys(record).length === 1;
}

function stripValue(value: unknown, depth: number): unknown {
  if (typeof value === 'string') return stripText(value);
  if (typeof value !== 'object' || value === null) return value;
  if (value instanceof Error) return stripText(`${value.name}: ${value.message}`);
  if (depth > MAX_DEPTH) return HIDDEN;
  if (Array.isArray(value)) return value.map((item) => stripValue(item, depth + 1));
  return stripRecord(value, depth);
}
