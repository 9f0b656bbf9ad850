/*
 * Runs the real platform reporter over a mocked Sentry and calls the hooks that `init` passed to
 * `Sentry.init`. One token stands in the message, extra data, headers, breadcrumb and exception of
 * an event, and must be gone from all that the hooks return.
 */
import * as Sentry from '@sentry/react-native';
import { init } from './crashReporter';

jest.mock('@/platform/reporter', () => jest.requireActual('../../platform/reporter'));
jest.mock('@sentry/react-native', () => ({ init: jest.fn(), reactNavigationIntegration() {} }));

test('what the phone reports by itself holds no secret, wherever it stands', async () => {
  init({ dsn: 'https://reports.example/1', environment: 'test', traceTargets: [] });
  const { beforeSend, beforeBreadcrumb } = jest.mocked(Sentry.init).mock.lastCall![0];

  const crumb = { message: 'GET /a?token=S101', data: { url: '/a', password: 'S101' } };
  const event = {
    type: undefined,
    message: 'no answer from /a?token=S101',
    extra: { step: 2, token: 'S101' },
    request: { headers: { 'x-odds-session': 'S101' } },
    breadcrumbs: [crumb],
    exception: { values: [{ type: 'Error', value: '{"token":"S101"}' }] },
  };
  const sent = [await beforeSend!(event, {}), beforeBreadcrumb!(crumb)];

  expect(JSON.stringify(sent)).not.toContain('S101');
  // Hooks that dropped everything would pass the check above, so this one asks for the harmless
  // parts.
  expect(sent).toMatchObject([{ extra: { step: 2 } }, { message: 'GET /a' }]);
});
