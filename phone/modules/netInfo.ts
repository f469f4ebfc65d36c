import type { Android } from '../android/Android';

/** @react-native-community/netinfo. */
export function netInfo(android: Android) {
  function state() {
    const { isConnected } = android.network;
    const details = isConnected ? { isConnectionExpensive: false } : {};
    return { type: isConnected ? 'wifi' : 'none', isConnected, isInternetReachable: isConnected, details };
  }

  android.turboModule('RNCNetInfo', () => ({
    configure() {},
    getCurrentState: () => android.respond(state),
  }));

  return {
    setConnected(isConnected: boolean) {
      android.network.isConnected = isConnected;
      android.emit('netInfo.networkStatusDidChange', state());
    },
  };
}
