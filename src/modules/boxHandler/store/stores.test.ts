/*
 * Pins down how the stores sort what the box reports, how devices are named, how a Wi-Fi key is
 * rated and how a label's codes are read. The cases about stores build their own, so that no state
 * passes between them.
 */
import { ForceSignal } from '../forceSignal';
import { blankLabel, readLabel } from '../scan/readLabel';
import type { Host } from '../types';
import { updateProgress } from '../updateProgress';
import { WifiBand } from '../wifiBands';
import { DataStore } from './DataStore';
import { WirelessStore } from './WirelessStore';

const host = (id: number, facts: Partial<Host> = {}): Host => ({
  id,
  link: 'Wifi 5',
  active: 1,
  ipaddress: `192.168.1.${id}`,
  macaddress: `mac${id}`,
  ...facts,
});

function storeWith(...hosts: Host[]) {
  const store = new DataStore();
  store.setHostsList(hosts);
  return store;
}

const idsOf = (hosts: (Host | undefined)[]) => hosts.map((one) => one?.id);

// The limits lie at -60 and -75: -59 is still good, and -74 still medium. Without a reading this
// phone counts as weak, but a device as good.
test.each([
  ['-59', ForceSignal.GOOD, ForceSignal.GOOD],
  ['-60', ForceSignal.MEDIUM, ForceSignal.MEDIUM],
  [-74, ForceSignal.MEDIUM, ForceSignal.MEDIUM],
  ['-75', ForceSignal.WEAK, ForceSignal.WEAK],
  [undefined, ForceSignal.WEAK, ForceSignal.GOOD],
])('a signal of %s dBm, for this phone and for a device', (rssi0, ofPhone, ofDevice) => {
  const store = new DataStore();
  store.setRSSI0(rssi0);
  expect([store.getForceSignal, store.getEquipmentForceSignal(host(1, { wireless: { rssi0 } }))]).toEqual([
    ofPhone,
    ofDevice,
  ]);
});

test('each list takes its own devices', () => {
  // The forbidden host 3 is left out of the first list but leads the sorted one, which in turn
  // lacks host 2 with its blank address.
  const store = storeWith(
    host(1, { wireless: { rssi0: -80 } }),
    host(2, { ipaddress: ' ' }),
    host(3, { parentalcontrol: { enable: 1, status: 'Forbidden' } }),
    host(4, { wireless: { wexindex: 1 } }),
    host(5, { active: 0, lastseen: '60' }),
    host(6, { link: 'Ethernet', ethernet: { physicalport: 3, logicalport: 4 } }),
    host(7, { link: 'Ethernet', ethernet: { physicalport: 1 } }),
  );
  expect(idsOf(store.wifiEquipmentList)).toEqual([1, 2]);
  expect(idsOf(store.sortedWifiEquipmentList)).toEqual([3, 1]);
  expect(idsOf(store.restrictedWifiEquipmentList)).toEqual([3]);
  expect(idsOf(store.getDevicesConnectedToRepeater(host(1)))).toEqual([4]);
  expect(idsOf(store.deviceRecentlyConnected)).toEqual([5]);
  expect(idsOf(store.ethernetEquipmentList)).toEqual([7, 6]);
  // Positions in the cable list [7, 6]: ports 3 and 4 both lead to host 6, by its physical and its
  // logical port, and port 2 has no device, hence -1.
  expect([1, 2, 3, 4].map(store.getEquipmentIndexFromPort)).toEqual([0, -1, 1, 1]);
});

test.each<[Partial<Host>, string, string | undefined]>([
  [{ hostname: 'stb', devicetype: 'STB', ethernet: { speed: 100 } }, 'Décodeur TV', '100 Mb/s'],
  [{ hostname: 'Bureau', ethernet: { speed: '2500' } }, 'Bureau', '2.5 Gb/s'],
  [{ detected_devicetype: 'Console', ethernet: { speed: 0 } }, 'Console', undefined],
  [{}, '192.168.1.1', undefined],
])('%j is called %s', (facts, name, speed) => {
  const store = new DataStore();
  const device = host(1, facts);
  expect([store.getEquipmentName(device), store.getFormatedEquipmentSpeed(device)]).toEqual([name, speed]);
});

test('bands are sorted by frequency, without the guests; the box takes the first name in key order', () => {
  const store = new WirelessStore({ traceError: jest.fn() });
  // Integer-like keys are enumerated in ascending order before the others, so 5 comes ahead of 24
  // and `guest` however they are written here. The box's name is taken before the sort, hence
  // Rapide, although 2.4 GHz leads the sorted bands.
  store.setBands({ guest: { id: 'Invités' }, 24: { id: 'Lent' }, 5: { id: 'Rapide' }, 6: null });
  expect(store.bands.map(({ band }) => band)).toEqual([WifiBand.BAND_2_4, WifiBand.BAND_5]);
  expect(store.boxName).toBe('Rapide');
});

test.each([
  ['', 0],
  ['abc', 33],
  ['12345678', 33],
  ['abcdefg1', 66],
  ['abcdefghijk1', 66],
  ['Abcdefghijk1', 100],
  ['abcdefghijklmnopq1', 100],
])('the Wi-Fi key "%s" fills %d%% of the bar', (key, pourcent) => {
  expect(updateProgress(key).pourcent).toBe(pourcent);
});

// A code of 14 characters is ignored, and one of 15 becomes the key. The first name and the first
// key stay, whatever codes follow.
test.each([
  [['Kubo-0123456789AB'], { ssid: 'Kubo-0123456789AB', pwd: '' }],
  [['fourteen-chars'], blankLabel],
  [['fifteen-letters', 'Kubo-1', 'Kubo-2', 'another-long-code'], { ssid: 'Kubo-1', pwd: 'fifteen-letters' }],
])('the codes %j of a label', (codes, label) => {
  expect(codes.reduce(readLabel, blankLabel)).toEqual(label);
});
