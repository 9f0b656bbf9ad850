import type { IncomingMessage } from 'node:http';
import { buffer } from 'node:stream/consumers';

/** React Native's types stand in the way of the web's own. */
type Fields = Iterable<[name: string, value: string | File]>;

/**
 * The request's body as text. A multipart form becomes JSON: its fields in the order sent, and in
 * place of each file its name, type and size.
 */
export async function readBody(request: IncomingMessage) {
  const bytes = await buffer(request);
  const type = request.headers['content-type'] ?? '';
  if (!type.startsWith('multipart/form-data')) return bytes.toString();
  try {
    const form: unknown = await new Response(bytes, {
      headers: { 'content-type': type },
    }).formData();
    return JSON.stringify(Object.fromEntries([...(form as Fields)].map(readField)));
  } catch {
    return bytes.toString('latin1');
  }
}

function readField([name, value]: [string, string | File]) {
  if (typeof value === 'string') return [name, value];
  return [name, { name: value.name, type: value.type, size: value.size }];
}
