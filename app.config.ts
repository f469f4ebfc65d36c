import type { ExpoConfig } from 'expo/config';

import { version } from './package.json';

/** The hosts of the application's links, as src/core/config/buildSettings.ts has them too. */
const linkHosts = [
  process.env.EXPO_PUBLIC_LINK_HOST || 'app.valmorin.example',
  process.env.EXPO_PUBLIC_ADJUST_LINK_HOST || 'go.valmorin.example',
];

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
    adaptiveIcon: { backgroundColor: '#25465f', foregroundImage: './src/assets/icon/foreground.png' },
    predictiveBackGestureEnabled: false,
    permissions: ['ACCESS_FINE_LOCATION'],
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
      // Android tells an application of no others but those that it names: here, the TV application.
      { android: { manifestQueries: { intent: [{ action: 'VIEW', data: { scheme: 'qtv' } }] } } },
    ],
    ['./plugins/withRootComponentName', 'ardex'],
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
