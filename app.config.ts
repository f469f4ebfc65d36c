import type { ExpoConfig } from 'expo/config';

import { version } from './version.json';

/** The hosts of the application's links, as src/core/config/buildSettings.ts has them too. */
const linkHosts = [
  process.env.EXPO_PUBLIC_LINK_HOST || 'app.valmorin.example',
  process.env.EXPO_PUBLIC_ADJUST_LINK_HOST || 'go.valmorin.example',
];

/**
 * Android hides other applications unless their schemes are named here, beside https: a link to call, to write
 * or to the operator's other applications would count as one that nothing can open.
 */
const openedSchemes = ['http', 'mailto', 'market', 'qtv', 'sms', 'tel', 'vqolt'];

/**
 * React Native takes these over from Android while screens are open. Not `density`, the size of the display: texts and
 * icons on view would keep theirs, and be cut off.
 */
const handledSettings = [
  ...['colorMode', 'fontScale', 'fontWeightAdjustment', 'grammaticalGender'],
  ...['layoutDirection', 'locale', 'navigation', 'touchscreen'],
];

/** The store takes a release only when its number is above that of the last one. */
const [major = 0, minor = 0, patch = 0] = version.split('.').map(Number);
const versionCode = major * 10_000 + minor * 100 + patch;

const config: ExpoConfig = {
  name: 'Ardex',
  slug: 'ardex',
  scheme: ['zuvep', 'zuvepwvs'],
  version,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './src/assets/icon/icon.png',
  platforms: ['android', 'web'],
  android: {
    package: 'com.valmorin.ardex',
    versionCode,
    adaptiveIcon: { backgroundColor: '#25465f', foregroundImage: './src/assets/icon/foreground.png' },
    // plugins/withoutBackups.ts says why, and stops transfers too.
    allowBackup: false,
    predictiveBackGestureEnabled: false,
    // The application's file from the push service. Without it a phone gets no token, and so no push.
    googleServicesFile: process.env.GOOGLE_SERVICES_FILE,
    permissions: ['ACCESS_COARSE_LOCATION', 'ACCESS_FINE_LOCATION', 'READ_PHONE_STATE'],
    // The generated project asks for it by itself; the application never draws over others.
    // The camera's library asks for the microphone, but only reads bar codes here.
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW', 'android.permission.RECORD_AUDIO'],
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: linkHosts.map((host) => ({ scheme: 'https', host })),
      },
    ],
  },
  web: { bundler: 'metro', output: 'single', favicon: './src/assets/icon/favicon.png' },
  plugins: [
    [
      'expo-build-properties',
      {
        android: {
          manifestQueries: { intent: openedSchemes.map((scheme) => ({ action: 'VIEW', data: { scheme } })) },
        },
      },
    ],
    ['./plugins/withRootComponentName', 'ardex'],
    './plugins/withoutBackups',
    './plugins/withCurrentIntent',
    ['./plugins/withLastingActivity', handledSettings],
    './plugins/withOneCompileSdk',
    // Without any key, opening a map ends the application; with one that nobody issued, the map is only blank.
    ['react-native-maps', { androidGoogleMapsApiKey: process.env.MAPS_API_KEY || 'none' }],
    // No colour here: the messaging library's manifest names one too, and the two would not merge.
    ['expo-notifications', { icon: './src/assets/icon/notice.png' }],
    'expo-calendar',
    ['expo-camera', { recordAudioAndroid: false, microphonePermission: false }],
    ['expo-font', { android: { fonts: ['./src/assets/fonts'] } }],
    [
      'expo-splash-screen',
      { backgroundColor: '#25465f', image: './src/assets/icon/foreground.png', imageWidth: 200 },
    ],
  ],
  // The device hands it out at run time: src/platform/deviceKey.
  extra: { deviceKey: process.env.DEVICE_KEY },
  // Screens that observe stores freeze in the built application when the React Compiler memoises them.
  experiments: { reactCompiler: false },
};

export default config;
