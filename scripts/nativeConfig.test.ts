/*
 * Checks what the app's configuration becomes on Android. The first tests load `app.config` and
 * `withRequiredOrigin` directly and compare the results with fixed values or with files in
 * `node_modules`; the last group runs a real Expo prebuild into a temporary folder and reads the
 * project that comes out. Several tests also read the libraries' own sources, so an update that
 * renames a setting or a method fails here instead of quietly undoing ours. Paths are relative, so
 * the tests must run from the repository's root.
 */
import { execFileSync } from 'node:child_process';
import { once } from 'node:events';
import {
  copyFileSync,
  existsSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import type { ExpoConfig } from 'expo/config';
import { CUSTOMER_LINKS, VISITOR_LINKS } from '../phone/links';
import { spawnExpo } from './expo';
import withRequiredOrigin from './withRequiredOrigin';

// A fixed version, so that the version code expected below does not change with each release.
jest.mock('../package.json', () => ({ version: '2.13.4' }));

const ORIGIN = 'https://operator.example';
// One test below empties the origin, so it is set anew before each.
beforeEach(() => {
  process.env.EXPO_PUBLIC_OPERATOR_ORIGIN = ORIGIN;
});

/**
 * Required inside the call: an import at the top would run before `beforeEach` has set the origin.
 */
const loadConfig = (): ExpoConfig => require('../app.config').default;

/** Whether Android hands a path of our host to the app. */
function isClaimed(given: string, { knowsPatterns }: { knowsPatterns: boolean }) {
  // `data` may be one object or a list, and `flatMap` takes both. Without any filter the list is
  // empty and nothing is claimed.
  const data = loadConfig().android?.intentFilters?.flatMap((filter) => filter.data ?? []) ?? [];
  return (data as Record<string, string | undefined>[]).some(
    ({ path, pathPrefix, pathAdvancedPattern }) => {
      // An entry is judged by the first kind of path that it names. One that names none claims the
      // whole host.
      if (path) return given === path;
      if (pathPrefix) return given.startsWith(pathPrefix);
      // Android knows this attribute from version 12 on. With `knowsPatterns` false, such an entry
      // claims nothing.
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
  // The strict case: without patterns, each screen must be claimed by a plain path or a prefix, so
  // that its link also opens the app on older phones.
  expect(paths.filter((path) => !isClaimed(path, { knowsPatterns: false }))).toEqual([]);

  // The wide case: even with patterns, only the short link `/lato` may be claimed. The app could
  // not show the others, which are files and a report.
  const others = ['/lato', '/cdn/regulations/terms.pdf', '/app.apk', '/rest/kelvaro/report'];
  expect(others.filter((path) => isClaimed(path, { knowsPatterns: true }))).toEqual(['/lato']);
});

test('the version code follows the version', () => {
  // Each part after the first takes three digits: 2 × 1,000,000 + 13 × 1,000 + 4.
  expect(loadConfig().android?.versionCode).toBe(2_013_004);
});

test('no package brings a permission that nobody has decided about', () => {
  const packages = readdirSync('node_modules').flatMap((name) =>
    name.startsWith('@')
      ? readdirSync(`node_modules/${name}`).map((own) => `${name}/${own}`)
      : name,
  );
  // Packages without a manifest at this place are passed over.
  const brought = packages
    .map((name) => `node_modules/${name}/android/src/main/AndroidManifest.xml`)
    .filter((path) => existsSync(path))
    .flatMap((path) => readFileSync(path, 'utf8').match(/android\.permission\.\w+/g) ?? []);

  const { permissions = [], blockedPermissions = [] } = loadConfig().android ?? {};
  // What packages bring and what the app asks for itself are merged, then the blocked ones are
  // taken off. The rest must equal the list exactly, so a new permission fails until it is either
  // listed or blocked.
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
  // The names come from the library's build file. If an update adds a consent, this fails until
  // `firebase.json` denies that one too; a key that the build does not know fails as well.
  const switches = build.match(/analytics_(default_allow_\w+|auto_collection_enabled)/g) ?? [];
  expect(JSON.parse(readFileSync('firebase.json', 'utf8'))['react-native']).toEqual(
    Object.fromEntries(switches.map((name) => [name, false])),
  );
});

test('only a release bundle for the phone demands an origin', () => {
  // A stub in place of Metro's configuration: `built` shows that the call was passed on to the
  // function that was there before.
  const { transformer } = withRequiredOrigin({
    transformer: { getTransformOptions: () => 'built' },
  });
  const bundle = (platform: string, dev: boolean) =>
    transformer.getTransformOptions([], { platform, dev });
  expect(bundle('android', false)).toBe('built');

  // An empty origin counts as a missing one.
  process.env.EXPO_PUBLIC_OPERATOR_ORIGIN = '';
  expect(() => bundle('android', false)).toThrow('EXPO_PUBLIC_OPERATOR_ORIGIN');
  expect([bundle('android', true), bundle('web', false)]).toEqual(['built', 'built']);
});

describe('the generated project', () => {
  const project = mkdtempSync(join(tmpdir(), 'prebuild-'));
  const read = (path: string) => readFileSync(join(project, path), 'utf8');
  const readMain = (path: string) => read(`android/app/src/main/${path}`);

  beforeAll(async () => {
    // Links everything but `android` into the temporary folder, so the native project is generated
    // from nothing and the one in the repository stays as it is. `package.json` is copied, since
    // writing through a link would change the real file.
    for (const name of readdirSync('.').filter((name) => name !== 'android')) {
      // A prebuild may change this one.
      if (name === 'package.json') copyFileSync(name, join(project, name));
      else symlinkSync(resolve(name), join(project, name));
    }
    const prebuild = ['prebuild', project, '--platform', 'android', '--no-install'];
    // `once` also rejects if the process cannot be started, which fails the group at this point.
    const [code] = await once(spawnExpo(prebuild, {}, 'ignore'), 'exit');
    expect(code).toBe(0);
  }, 120_000);
  // Removes the links, not the files that they point to.
  afterAll(() => rmSync(project, { recursive: true }));

  test("signs a release with the operator's key, after the template chose its own", () => {
    // Puts each applied script in the place of its `apply from` line, because Gradle runs it
    // there. Only then does the text show the true order of the settings.
    const build = read('android/app/build.gradle').replace(
      /^apply from: '(.+)'$/gm,
      (_, script: string) => read(join('android/app', script)),
    );
    const keys = build.matchAll(/^ +release \{[^}]*?signingConfig signingConfigs\.(\w+)/gm);
    // Gradle keeps the last assignment: the template's `debug` comes first and ours replaces it.
    expect([...keys].map(([, key]) => key)).toEqual(['debug', 'release']);
  });

  test('gives Gradle the memory that minifying takes', () => {
    // The list must hold exactly one entry, so a second `jvmargs` line fails as well.
    const settings = read('android/gradle.properties').match(/^org\.gradle\.jvmargs=.*$/gm);
    expect(settings).toEqual(['org.gradle.jvmargs=-Xmx4096m -XX:MaxMetaspaceSize=1024m']);
  });

  const ARCHITECTURES_READER =
    'node_modules/@react-native/gradle-plugin/react-native-gradle-plugin/src/main/kotlin/com/facebook/react/utils/PropertyUtils.kt';
  // Each pair checks both ends: that the prebuild writes the setting, and that the library's file
  // still mentions its name. A property that nobody reads would raise no error in Gradle.
  test.each([
    ['android.enableMinifyInReleaseBuilds=true', 'android/app/build.gradle'],
    ['expo.camera.barcode-scanner-enabled=false', 'node_modules/expo-camera/android/build.gradle'],
    ['facebookSdkVersion=18.1.3', 'node_modules/react-native-fbsdk-next/android/build.gradle'],
    ['onesignal.disableLocation=true', 'node_modules/react-native-onesignal/android/build.gradle'],
    ['reactNativeArchitectures=armeabi-v7a,arm64-v8a', ARCHITECTURES_READER],
  ])('sets %s, which %s reads', (setting, reader) => {
    // Split into lines, so the whole line must match and not just a part of a longer one.
    expect(read('android/gradle.properties').split('\n')).toContain(setting);
    expect(read(reader)).toContain(setting.split('=')[0]);
  });

  test('builds the camera itself: as it comes, it brings the libraries that read codes', () => {
    // Runs inside the generated project, so it resolves with that project's `package.json`.
    const resolved = execFileSync(
      process.execPath,
      ['node_modules/.bin/expo-modules-autolinking', 'resolve', '-p', 'android', '--json'],
      { cwd: project, encoding: 'utf8' },
    );
    expect(JSON.parse(resolved).configuration).toEqual({ buildFromSource: ['expo-camera'] });
  });

  test("lets no web page film, in the place of the library's package", () => {
    const application = readMain('java/pl/kelvaro/mobile/MainApplication.kt');
    // Only white space may stand between the two calls: the library's package goes out and ours
    // comes in at once.
    expect(application).toMatch(
      /packages\.apply \{\s+removeAll \{ it is [\w.]+\.RNCWebViewPackage \}\s+add\(WebPagesPackage\(\)\)/,
    );
    const ours = readMain('java/pl/kelvaro/mobile/WebPagesPackage.java');
    // Both captures must be named in the condition directly before the `deny`.
    expect(ours).toMatch(
      /RESOURCE_VIDEO_CAPTURE[^{]+RESOURCE_AUDIO_CAPTURE[^{]+\{\s+request\.deny/,
    );

    // What it overrides, and the files that it deletes.
    const library = 'node_modules/react-native-webview/android/src';
    // Our class relies on these names in the library. If one changes, the override or the deleting
    // would miss its target without a compile error to tell.
    const sources = ['RNCWebChromeClient', 'RNCWebViewModuleImpl'].map((name) =>
      read(`${library}/main/java/com/reactnativecommunity/webview/${name}.java`),
    );
    expect(sources[0]).toContain('void onPermissionRequest(final PermissionRequest request)');
    for (const name of ['image-', '.jpg', 'video-', '.mp4'])
      expect(sources[1]).toContain(`"${name}"`);
    expect(sources[1]).toContain('getExternalFilesDir(null)');
  });

  test('tells the SDKs what the app does itself or leaves alone', () => {
    const manifest = readMain('AndroidManifest.xml');
    expect(manifest).toContain('"com.onesignal.suppressLaunchURLs" android:value="true"');
    expect(manifest).toContain('"android.adservices.AD_SERVICES_CONFIG" tools:node="remove"');
    expect(readMain('res/drawable/ic_stat_onesignal_default.xml')).toContain('<vector');
  });

  test('forgets an old link and turns dark before React Native looks', () => {
    const [activity, application] = ['MainActivity', 'MainApplication'].map((name) =>
      readMain(`java/pl/kelvaro/mobile/${name}.kt`),
    );
    // `[^}]+` keeps the match inside one block, so the link must be cleared in `onCreate` itself
    // and before `super`.
    expect(activity).toMatch(/fun onCreate[^}]+ intent\.data = null[^}]+ super\.onCreate/);
    // Here `[^]+` may cross braces; only the order counts.
    expect(application).toMatch(/fun onCreate[^}]+MODE_NIGHT_YES[^]+ loadReactNative\(this\)/);
  });
});
