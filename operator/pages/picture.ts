import { crc32, deflateSync } from 'node:zlib';

type Colour = readonly [red: number, green: number, blue: number, opacity: number];

/** A rectangle with round corners, whose middle is that of the picture. */
interface Shape {
  width: number;
  height: number;
  corner: number;
  colour: Colour;
}

const size = 240;
const casing: Colour = [38, 42, 51, 255];
const white: Colour = [255, 255, 255, 255];

/** The same name always has the same colour. */
function colourOf(name: string): Colour {
  const hue = crc32(name) % 360;
  const part = (shift: number) => Math.round(150 + 70 * Math.cos(((hue + shift) * Math.PI) / 180));
  return [part(0), part(120), part(240), 255];
}

const shapes = {
  phone: (colour: Colour): Shape[] => [
    { width: 104, height: 212, corner: 18, colour: casing },
    { width: 94, height: 202, corner: 14, colour },
  ],
  key: (colour: Colour): Shape[] => [
    { width: 76, height: 190, corner: 20, colour: casing },
    { width: 66, height: 180, corner: 16, colour },
    { width: 22, height: 22, corner: 11, colour: white },
  ],
  box: (colour: Colour): Shape[] => [
    { width: 212, height: 96, corner: 22, colour: casing },
    { width: 150, height: 8, corner: 4, colour },
  ],
  association: (colour: Colour): Shape[] => [
    { width: 220, height: 220, corner: 110, colour },
    { width: 130, height: 130, corner: 65, colour: white },
    { width: 60, height: 60, corner: 30, colour },
  ],
  // A sheet with three lines.
  bill: (colour: Colour): Shape[] => [
    { width: 156, height: 204, corner: 14, colour: white },
    { width: 104, height: 92, corner: 0, colour },
    { width: 104, height: 68, corner: 0, colour: white },
    { width: 104, height: 12, corner: 0, colour },
  ],
  option: (colour: Colour): Shape[] => [
    { width: 176, height: 176, corner: 40, colour },
    { width: 76, height: 20, corner: 10, colour: white },
    { width: 20, height: 76, corner: 10, colour: white },
  ],
};

function covers({ width, height, corner }: Shape, x: number, y: number): boolean {
  const beyond = (position: number, length: number) =>
    Math.max(Math.abs(position - size / 2) - length / 2 + corner, 0);
  return Math.hypot(beyond(x, width), beyond(y, height)) <= corner;
}

function chunk(name: string, data: Buffer): Buffer {
  const body = Buffer.concat([Buffer.from(name), data]);
  const [length, check] = [Buffer.alloc(4), Buffer.alloc(4)];
  length.writeUInt32BE(data.length);
  check.writeUInt32BE(crc32(body));
  return Buffer.concat([length, body, check]);
}

/** Draws what the catalogue shows: "/images/phone-nova.png" is a phone in the colour of its name. */
export function picture(path: string): Uint8Array<ArrayBuffer> {
  const name = path.split('/').pop() ?? '';
  const kind = Object.keys(shapes).find((start) => name.startsWith(start)) as keyof typeof shapes | undefined;
  const layers = shapes[kind ?? 'option'](colourOf(name)).reverse();
  // Each row begins with a zero: its points are written as they are.
  const rows = Buffer.alloc(size * (size * 4 + 1));
  for (let y = 0; y < size; y++) {
    for (let x = 0; x < size; x++) {
      const shape = layers.find((candidate) => covers(candidate, x, y));
      if (shape) rows.set(shape.colour, y * (size * 4 + 1) + 1 + x * 4);
    }
  }

  const header = Buffer.alloc(13);
  header.writeUInt32BE(size, 0);
  header.writeUInt32BE(size, 4);
  // Eight bits for each of red, green, blue and opacity.
  header.set([8, 6], 8);
  return new Uint8Array(
    Buffer.concat([
      Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
      chunk('IHDR', header),
      chunk('IDAT', deflateSync(rows)),
      chunk('IEND', Buffer.alloc(0)),
    ]),
  );
}
