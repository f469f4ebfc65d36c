import type { Android } from '../android/Android';

const project = { appConfig: { name: '[DEFAULT]' }, options: { messagingSenderId: '1000' } };

/**
 * @react-native-firebase/messaging. Its service outranks that of expo-notifications, so it alone gets the
 * messages, and it shows none of them.
 */
export function messaging(android: Android) {
  /** Whether the build was given the messaging project's file. */
  const build = { hasProject: true };
  let lastId = 0;
  let tokenCount = 1;

  android.turboModule('NativeRNFBTurboApp', () => ({
    getConstants: () => ({
      NATIVE_FIREBASE_APPS: build.hasProject ? [project] : [],
      FIREBASE_RAW_JSON: '{}',
    }),
    eventsNotifyReady() {},
    eventsAddListener() {},
  }));
  android.turboModule('NativeRNFBTurboMessaging', () => ({
    getConstants() {
      if (!build.hasProject) throw new Error('Default FirebaseApp is not initialized in this process');
      return { isAutoInitEnabled: true };
    },
    getToken: () => android.respond(() => `token-${tokenCount}-of-the-simulated-phone`),
    deleteToken: () => android.respond(() => void tokenCount++),
  }));

  return {
    build,
    /** A data message arrives: as an event in front, otherwise as a task, for which the process is started. */
    deliver(data: Record<string, string>) {
      const message = {
        messageId: `message-${++lastId}`,
        from: '1000',
        sentTime: android.clock.now,
        ttl: 0,
        data,
      };
      if (android.isInFront) return android.emit('rnfb_messaging_message_received', message);
      android.startTask(lastId, 'ReactNativeFirebaseMessagingHeadlessTask', message);
    },
  };
}
