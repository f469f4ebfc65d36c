type Point = [x: number, y: number];

const tileSize = 256;
const blocksPerTile = 6;
const blockSize = tileSize / blocksPerTile;
const density = 2;

const colors = {
  land: '#eeebe3',
  built: '#e4dfd5',
  park: '#cfe5c3',
  water: '#b5d6ea',
  street: '#ffffff',
  avenue: '#f8dc9c',
};

/** A number from 0 to 1 that is always the same for the same arguments, so that neighbouring tiles fit together. */
function noise(x: number, y: number, salt: number): number {
  const wave = Math.sin((x % 4096) * 127.1 + (y % 4096) * 311.7 + salt * 74.7) * 43758.5453;
  return wave - Math.floor(wave);
}

/** Where two streets cross: on a grid that is bent and a little uneven. */
const crossing = (x: number, y: number): Point => [
  (x + noise(x, y, 1) * 0.4 + Math.sin(y * 0.45) * 0.6) * blockSize,
  (y + noise(x, y, 2) * 0.4 + Math.sin(x * 0.37) * 0.6) * blockSize,
];

function groundOf(x: number, y: number): string {
  const kind = noise(x, y, 3);
  if (kind < 0.1) return colors.park;
  return kind < 0.55 ? colors.built : colors.land;
}

/** A square of an imaginary town, with streets, parks and rivers. Only the markers on it are where they belong. */
export function drawTile(tile: { x: number; y: number }): HTMLCanvasElement {
  const side = tileSize * density;
  const canvas = Object.assign(document.createElement('canvas'), { width: side, height: side });
  const pen = canvas.getContext('2d');
  if (!pen) return canvas;
  pen.scale(density, density);
  pen.lineCap = 'round';

  const trace = (points: Point[]) => {
    pen.beginPath();
    for (const [x, y] of points) pen.lineTo(x - tile.x * tileSize, y - tile.y * tileSize);
  };
  const line = (color: string, width: number, ...points: Point[]) => {
    trace(points);
    Object.assign(pen, { strokeStyle: color, lineWidth: width }).stroke();
  };
  // Blocks of the neighbouring tiles reach into this one.
  const steps = Array.from({ length: blocksPerTile + 4 }, (_, step) => step - 2);
  const blocks = steps.flatMap((across) =>
    steps.map((down): Point => [tile.x * blocksPerTile + across, tile.y * blocksPerTile + down]),
  );

  for (const [x, y] of blocks) {
    trace([crossing(x, y), crossing(x + 1, y), crossing(x + 1, y + 1), crossing(x, y + 1)]);
    pen.fillStyle = groundOf(x, y);
    pen.fill();
  }
  for (const [x, y] of blocks) {
    line(colors.street, 2.5, crossing(x + 1, y), crossing(x, y), crossing(x, y + 1));
  }
  for (const [x, y] of blocks) {
    if (y % 11 === 3) line(colors.water, 13, crossing(x, y), crossing(x + 1, y));
  }
  for (const [x, y] of blocks) {
    if (x % 5 === 0) line(colors.avenue, 5, crossing(x, y), crossing(x, y + 1));
    if (y % 11 === 0 || y % 11 === 6) line(colors.avenue, 5, crossing(x, y), crossing(x + 1, y));
  }
  return canvas;
}
