import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';

const BACKGROUND = '#011420';
const INTER = 'node_modules/@expo-google-fonts/inter';
const FONT_FILES = { 400: '400Regular', 500: '500Medium', 600: '600SemiBold', 700: '700Bold' };

/**
 * The first segments of the paths that the app has screens for. The rest of the host, above all the
 * documents under /cdn, must stay the browser's, and a link filter cannot name exceptions.
 */
const SCREEN_PATHS = [
  'advanced-player-props',
  'calendar',
  'card-games',
  'chat',
  'competition',
  'email-verification',
  'fantasy',
  'forgot-password',
  'gridora',
  'information',
  'live',
  'login',
  'my-bets',
  'new-password',
  'profile',
  'promotions',
  'registration',
  'virtual-sports',
];
const CLAIMED_PATHS = [
  { path: '/' },
  ...SCREEN_PATHS.flatMap((name) => [{ path: `/${name}` }, { pathPrefix: `/${name}/` }]),
  // Short links: one segment that is no file. Android reads this from version 12 on.
  { pathAdvancedPattern: '/[^/.]+' },
];

/** 1.2.3 is 1002003. Android installs an update only over a lower code. */
const versionCode = version.split('.').reduce((code, part) => code * 1000 + parseInt(part, 10), 0);

const { env } = process;
const operator = env.EXPO_PUBLIC_OPERATOR_ORIGIN ? new URL(env.EXPO_PUBLIC_OPERATOR_ORIGIN) : null;

type Plugin = NonNullable<ExpoConfig['plugins']>[number];

/** An outside SDK is configured in the native project only when its key is given. */
const withKey = (key: string | undefined, plugin: Plugin) => (key ? [plugin] : []);

const config: ExpoConfig = {
  name: 'Kelvaro',
  slug: 'mobile',
  scheme: 'kelvaro',
  version,
  icon: './assets/launcher/icon.png',
  platforms: ['android', 'web'],
  orientation: 'portrait',
  userInterfaceStyle: 'dark',
  backgroundColor: BACKGROUND,
  experiments: { reactCompiler: true },
  // There is no router that reads folders. Unless it is named, Expo says at each start that src/app is one.
  extra: { router: { root: 'app' } },
  web: {
    output: 'single',
    lang: 'pl',
    themeColor: BACKGROUND,
    favicon: './assets/launcher/icon.png',
  },
  android: {
    package: 'pl.kelvaro.mobile',
    versionCode,
    // A restored store is unreadable without its key, which never leaves the phone.
    allowBackup: false,
    adaptiveIcon: {
      foregroundImage: './assets/launcher/foreground.png',
      monochromeImage: './assets/launcher/monochrome.png',
      backgroundColor: BACKGROUND,
    },
    // The app downloads its own updates.
    permissions: ['android.permission.REQUEST_INSTALL_PACKAGES'],
    // What the packages bring for abilities that the app leaves alone.
    blockedPermissions: [
      'android.permission.ACCESS_WIFI_STATE',
      'android.permission.RECORD_AUDIO',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.USE_BIOMETRIC',
      'android.permission.USE_FINGERPRINT',
    ],
    googleServicesFile: env.GOOGLE_SERVICES_FILE,
    intentFilters:
      operator?.protocol === 'https:'
        ? [
            {
              action: 'VIEW',
              autoVerify: true,
              category: ['BROWSABLE', 'DEFAULT'],
              data: CLAIMED_PATHS.map((path) => ({
                scheme: 'https',
                host: operator.hostname,
                ...path,
              })),
            },
          ]
        : [],
  },
  plugins: [
    './plugins/withoutRepeatedPosts',
    './plugins/withWebPages',
    './plugins/withoutPushLaunchUrls',
    './plugins/withoutNeedlessStorage',
    './plugins/withoutOldLinks',
    './plugins/withoutAdServices',
    './plugins/withDarkSystemBars',
    './plugins/withNotificationIcon',
    './plugins/withGradleSettings',
    'expo-secure-store',
    // Photographs documents. It reads no codes, which spares the package their library.
    ['expo-camera', { recordAudioAndroid: false, barcodeScannerEnabled: false }],
    [
      'expo-splash-screen',
      // The first frame of the launch animation.
      { image: './assets/launcher/splash.png', imageWidth: 106, backgroundColor: '#000000' },
    ],
    [
      'expo-font',
      {
        android: {
          fonts: [
            {
              fontFamily: 'Inter',
              fontDefinitions: Object.entries(FONT_FILES).map(([weight, file]) => ({
                path: `${INTER}/${file}/Inter_${file}.ttf`,
                weight: Number(weight),
              })),
            },
          ],
        },
      },
    ],
    ...withKey(env.GOOGLE_SERVICES_FILE, '@react-native-firebase/app'),
    ...withKey(env.EXPO_PUBLIC_SENTRY_DSN, '@sentry/react-native'),
    ...withKey(env.EXPO_PUBLIC_FACEBOOK_APP_ID, [
      'react-native-fbsdk-next',
      {
        appID: env.EXPO_PUBLIC_FACEBOOK_APP_ID,
        clientToken: env.EXPO_PUBLIC_FACEBOOK_CLIENT_TOKEN,
        displayName: 'Kelvaro',
        scheme: `fb${env.EXPO_PUBLIC_FACEBOOK_APP_ID}`,
        // Nothing is sent before the customer has agreed.
        isAutoInitEnabled: false,
        autoLogAppEventsEnabled: false,
        advertiserIDCollectionEnabled: false,
      },
    ]),
  ],
};

export default config;
