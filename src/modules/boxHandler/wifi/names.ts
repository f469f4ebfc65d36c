import { WifiBand } from '../wifiBands';

const suffixes = { [WifiBand.BAND_2_4]: '', [WifiBand.BAND_5]: '-5Ghz', [WifiBand.BAND_6]: '-6Ghz' };
const anySuffixes = /(-[56]ghz)+$/i;
/** In bytes, of which an accented letter takes two. */
const longestName = 32;

export const getBandForWifiName = (band: WifiBand, withSuffix: boolean): string =>
  withSuffix ? suffixes[band] : '';

/** What one band is called. A name that was typed on a band's own tab may end in that band's suffix already. */
export const nameOfBand = (name: string, band: WifiBand, withSuffix: boolean): string =>
  withSuffix ? name.replace(anySuffixes, '') + getBandForWifiName(band, true) : name;

const lengthOf = (name: string) => encodeURIComponent(name).replace(/%../g, '-').length;

/** How long a name may be that all of these bands take. */
export const roomForName = (bands: WifiBand[], withSuffix: boolean): number =>
  longestName - Math.max(0, ...bands.map((band) => getBandForWifiName(band, withSuffix).length));

export const isNameTooLong = (name: string, bands: WifiBand[] = [], withSuffix = false): boolean =>
  lengthOf(withSuffix ? name.replace(anySuffixes, '') : name) > roomForName(bands, withSuffix);
