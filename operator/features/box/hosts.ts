/*
 * Builds the list of devices that a new box knows. Each device starts from common defaults, then
 * takes the facts of its link, wired or Wi-Fi, and its own peculiarities. The box model changes
 * only how a wired port is described.
 */
import type { Host } from '@/modules/boxHandler/types';

/**
 * Id 10 gives an address ending in 0A. Two hexadecimal digits hold ids up to 255.
 */
const macOf = (id: number) => `02:4B:55:42:4F:${id.toString(16).toUpperCase().padStart(2, '0')}`;

const host = (id: number, hostname: string, facts: Partial<Host>): Host => ({
  id,
  hostname,
  active: 1,
  lastseen: 0,
  ipaddress: `192.168.1.${20 + id}`,
  macaddress: macOf(id),
  devicetype: 'MISCELLANEOUS',
  parentalcontrol: { enable: 0, status: 'Allowed' },
  ...facts,
});

/**
 * A wexindex of 0 means that no repeater is in between.
 */
const wifi = (band: '2.4' | '5' | '6', rssi: number, wexindex = 0): Partial<Host> => ({
  link: `Wifi ${band}`,
  wireless: { band, rssi0: String(rssi), wexindex },
});

/**
 * Serves both as the repeater's own id and as the wexindex of devices 6 and 7, which ties them to
 * it.
 */
const repeaterId = 5;

/** A family's devices. The first one is the phone that runs the application. */
export function familyHosts(isZolv: boolean): Host[] {
  const wired = (port: number, speed: number): Partial<Host> => ({
    link: 'Ethernet',
    ethernet: isZolv ? { port, speed } : { physicalport: port, logicalport: port, speed },
  });
  // The phone has to stay first, because /hosts_me reports the first element.
  return [
    host(1, 'Mon téléphone', wifi('5', -52)),
    host(2, 'Ordinateur portable', wifi('5', -66)),
    host(3, 'Tablette de Léo', { ...wifi('2.4', -80), parentalcontrol: { enable: 1, status: 'Allowed' } }),
    host(4, 'Console de jeux', { ...wifi('5', -58), parentalcontrol: { enable: 1, status: 'Forbidden' } }),
    host(repeaterId, "Répéteur de l'étage", { ...wifi('5', -55), devicetype: 'Repeater' }),
    host(6, 'Enceinte de la chambre', wifi('2.4', -61, repeaterId)),
    host(7, 'Liseuse', wifi('2.4', -49, repeaterId)),
    host(8, 'stb-salon', { ...wired(1, 1000), devicetype: 'STB' }),
    host(9, 'stb-chambre', { ...wifi('5', -70), detected_devicetype: 'STB' }),
    host(10, 'Ordinateur du bureau', wired(2, 2500)),
    host(11, 'Imprimante', wired(2, 100)),
    host(12, 'Prise connectée', { ...wifi('2.4', -72), ipaddress: ' ', lastseen: 4 }),
    host(13, 'Téléphone de Mamie', { ...wifi('2.4', 0), active: 0, lastseen: '86400' }),
  ];
}
