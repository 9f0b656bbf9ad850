import { existsSync, readdirSync, readFileSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';
import { CUSTOMER_LINKS, VISITOR_LINKS } from '../phone/links';
import withRequiredOrigin from './withRequiredOrigin';

jest.mock('../package.json', () => ({ version: '2.13.4' }));

const ORIGIN = 'https://operator.example';
beforeEach(() => {
  process.env.EXPO_PUBLIC_OPERATOR_ORIGIN = ORIGIN;
});

const loadConfig = (): ExpoConfig => require('../app.config').default;

/** Whether Android hands a path of our host to the app. */
function isClaimed(given: string, { knowsPatterns }: { knowsPatterns: boolean }) {
  const data = loadConfig().android?.intentFilters?.flatMap((filter) => filter.data ?? []) ?? [];
  return (data as Record<string, string | undefined>[]).some(
    ({ path, pathPrefix, pathAdvancedPattern }) => {
      if (path) return given === path;
      if (pathPrefix) return given.startsWith(pathPrefix);
      if (pathAdvancedPattern)
        return knowsPatterns && new RegExp(`^${pathAdvancedPattern}$`).test(given);
      return true;
    },
  );
}

test("the link filter claims every screen's path and short links, but no document", () => {
  // The phone walk fails unless these hold a link to every screen of the navigators.
  const paths = Object.keys({ ...VISITOR_LINKS, ...CUSTOMER_LINKS })
    .map((link) => new URL(link, ORIGIN).pathname)
    .filter((path) => !path.startsWith('/workbench'));
  expect(paths.filter((path) => !isClaimed(path, { knowsPatterns: false }))).toEqual([]);

  const others = ['/lato', '/cdn/regulations/terms.pdf', '/app.apk', '/rest/kelvaro/report'];
  expect(others.filter((path) => isClaimed(path, { knowsPatterns: true }))).toEqual(['/lato']);
});

test('the version code follows the version', () => {
  expect(loadConfig().android?.versionCode).toBe(2_013_004);
});

test("the push SDK is told to leave a notification's link to the app", async () => {
  const plugin = './plugins/withoutPushLaunchUrls';
  expect(loadConfig().plugins).toContain(plugin);

  const application = { $: { 'android:name': '.MainApplication' } };
  const { mods } = require(`.${plugin}`)({});
  await mods.android.manifest({
    modRequest: {},
    modResults: { manifest: { application: [application] } },
  });
  expect(application).toHaveProperty('meta-data', [
    { $: { 'android:name': 'com.onesignal.suppressLaunchURLs', 'android:value': 'true' } },
  ]);
});

test('no package brings a permission that nobody has decided about', () => {
  const packages = readdirSync('node_modules').flatMap((name) =>
    name.startsWith('@')
      ? readdirSync(`node_modules/${name}`).map((own) => `${name}/${own}`)
      : name,
  );
  const brought = packages
    .map((name) => `node_modules/${name}/android/src/main/AndroidManifest.xml`)
    .filter((path) => existsSync(path))
    .flatMap((path) => readFileSync(path, 'utf8').match(/android\.permission\.\w+/g) ?? []);

  const { permissions = [], blockedPermissions = [] } = loadConfig().android ?? {};
  const asked = new Set([...brought, ...permissions]);
  // Libraries that Gradle fetches bring more: those of push messages, and the advertising id.
  expect([...asked].filter((name) => !blockedPermissions.includes(name)).sort()).toEqual(
    [
      'ACCESS_NETWORK_STATE',
      'CAMERA',
      'INTERNET',
      'READ_EXTERNAL_STORAGE',
      'REQUEST_INSTALL_PACKAGES',
      'WAKE_LOCK',
      'WRITE_EXTERNAL_STORAGE',
    ].map((name) => `android.permission.${name}`),
  );
});

test('analytics starts switched off, with every consent that its build knows denied', () => {
  const build = readFileSync(
    'node_modules/@react-native-firebase/analytics/android/build.gradle',
    'utf8',
  );
  const switches = build.match(/analytics_(default_allow_\w+|auto_collection_enabled)/g) ?? [];
  expect(JSON.parse(readFileSync('firebase.json', 'utf8'))['react-native']).toEqual(
    Object.fromEntries(switches.map((name) => [name, false])),
  );
});

test('only a release bundle for the phone demands an origin', () => {
  const { transformer } = withRequiredOrigin({
    transformer: { getTransformOptions: () => 'built' },
  });
  const bundle = (platform: string, dev: boolean) =>
    transformer.getTransformOptions([], { platform, dev });
  expect(bundle('android', false)).toBe('built');

  process.env.EXPO_PUBLIC_OPERATOR_ORIGIN = '';
  expect(() => bundle('android', false)).toThrow('EXPO_PUBLIC_OPERATOR_ORIGIN');
  expect([bundle('android', true), bundle('web', false)]).toEqual(['built', 'built']);
});
