export interface Label {
  ssid: string;
  pwd: string;
}

export const blankLabel: Label = { ssid: '', pwd: '' };

const namePrefix = 'Kubo-';
const shortestKey = 15;

/** Adds what one bar code says to what is known of the label. The first name and the first key hold. */
export function readLabel(label: Label, code: string): Label {
  if (code.startsWith(namePrefix)) return label.ssid ? label : { ...label, ssid: code };
  return label.pwd || code.length < shortestKey ? label : { ...label, pwd: code };
}

/** The half that is still to be read, once the other one is known. */
export function missingIn({ ssid, pwd }: Label): keyof Label | undefined {
  if (!ssid === !pwd) return undefined;
  return ssid ? 'pwd' : 'ssid';
}
