import type { Android } from '../android/Android';

type ConnectionType = 'cellular' | 'unknown' | 'none' | 'vpn' | 'wifi';

/** How long Android takes to find out that a new network leads to the internet. */
const validation = 500;

/** @react-native-community/netinfo. It reports what Android last told it, which at first is nothing. */
export function netInfo(android: Android) {
  const { clock, network } = android;
  let known = { type: 'unknown' as ConnectionType, isInternetReachable: false };

  let reach: ConnectionType = 'wifi';
  let isCheckBlocked = false;

  function state() {
    if (known.type === 'cellular') {
      const details = { isConnectionExpensive: true, cellularGeneration: '4g', carrier: 'Valmorin' };
      return { ...known, isConnected: true, details };
    }
    const isConnected = known.type === 'wifi' || known.type === 'vpn';
    return { ...known, isConnected, details: isConnected ? { isConnectionExpensive: false } : {} };
  }

  function learn(isChecked: boolean) {
    const type = network.isConnected ? reach : 'none';
    const isValidated = isChecked && !isCheckBlocked;
    // A VPN counts by its bandwidth, and an ad blocker's tells none.
    const isInternetReachable = network.isConnected && isValidated && type !== 'vpn';
    if (type === known.type && isInternetReachable === known.isInternetReachable) return;
    known = { type, isInternetReachable };
    android.emit('netInfo.networkStatusDidChange', state());
  }

  android.turboModule('RNCNetInfo', () => {
    known = { type: 'unknown', isInternetReachable: false };
    // The first reading is posted to the main thread, so a call may come before it.
    clock.after(5, () => learn(true));
    return { configure() {}, getCurrentState: () => android.respond(state) };
  });

  return {
    leaveWifi() {
      reach = 'cellular';
      learn(true);
    },
    startVpn() {
      reach = 'vpn';
      learn(true);
    },
    /** Some companies' networks and private DNS block the request by which Android looks for the internet. */
    blockCheck() {
      isCheckBlocked = true;
      learn(true);
    },
    setConnected(isConnected: boolean) {
      network.isConnected = isConnected;
      learn(false);
      clock.after(validation, () => learn(true));
    },
  };
}
