const stream = (text: string) => `<< /Length ${text.length} >>\nstream\n${text}\nendstream`;

const escaped = (text: string) => text.replace(/[\\()]/g, '\\$&').replaceAll('’', "'");

/** A document of one page, with a title and a line of text. */
export function pdf(title: string, text: string): Uint8Array<ArrayBuffer> {
  const write = (size: number, height: number, words: string) =>
    `BT /F1 ${size} Tf 56 ${height} Td (${escaped(words)}) Tj ET`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    stream(`${write(24, 760, title)}\n${write(12, 724, text)}`),
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
  ];

  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const table = file.length;
  file += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${places.join('')}`;
  file += `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${table}\n%%EOF\n`;
  return new Uint8Array(Buffer.from(file, 'latin1'));
}
