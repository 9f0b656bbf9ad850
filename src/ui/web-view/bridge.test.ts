/*
 * Feeds texts to the message delivery as a page would send them, and checks which handlers run and
 * which errors get reported. The reporting module is mocked, so a report is a recorded call. The
 * last test covers the opposite direction, values that the app writes into a page's script or
 * markup.
 */
import { runInNewContext } from 'node:vm';
import { captureException } from '@/kit/reporting';
import { toHtmlText, toScriptValue } from '@/platform/pageText';
import { deliverMessage } from './bridge';

jest.mock('@/kit/reporting');

test('only an object that names a handler is delivered', () => {
  const ready = jest.fn();
  const noise = [
    '',
    'ready',
    'null',
    '7',
    '["ready"]',
    '{"type":"constructor"}',
    '{"type":["ready"]}',
  ];
  for (const text of noise) deliverMessage(text, { ready });
  deliverMessage('{"type":"ready","n":1}', { ready });
  deliverMessage('{"event":"ready"}', { ready }, (message) => message.event);

  expect(ready.mock.calls).toEqual([[{ type: 'ready', n: 1 }], [{ event: 'ready' }]]);
  expect(captureException).not.toHaveBeenCalled();
});

test('a handler that throws or rejects is reported', async () => {
  const error = new Error('broken');
  const throws = () => {
    throw error;
  };
  deliverMessage('{"type":"throws"}', { throws });
  deliverMessage('{"type":"rejects"}', { rejects: () => Promise.reject(error) });
  // The rejection is caught in a microtask, which this one turn lets run.
  await Promise.resolve();

  expect(jest.mocked(captureException).mock.calls.map(([cause]) => cause)).toEqual([error, error]);
});

test('no value breaks out of a script or an attribute', () => {
  const hostile = `</script><!--'"\\\n\u2028\${1}&`;
  expect(toScriptValue(hostile)).not.toContain('<');
  // Evaluating the literal must give back the very same string, so the escaping loses nothing.
  expect(runInNewContext(toScriptValue(hostile))).toBe(hostile);
  expect(toHtmlText(`"'<b>&`)).toBe('&#34;&#39;&#60;b&#62;&#38;');
});
