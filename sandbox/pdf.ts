const quoted = (text: string) => text.replace(/[\\()]/g, '\\$&');

/** Draws a heading, then each line below the last. */
const draw = ([heading = '', ...lines]: readonly string[], number: number, count: number) =>
  [
    'BT /Bold 20 Tf 60 770 Td',
    `(${quoted(heading)}) Tj`,
    '/Plain 12 Tf 0 -36 Td 20 TL',
    ...lines.map((line) => `(${quoted(line)}) Tj T*`),
    'ET',
    `BT /Plain 10 Tf 500 40 Td (${number} / ${count}) Tj ET`,
    '0.6 G 60 755 m 535 755 l S',
  ].join('\n');

/** A real document: one A4 page for each list of lines, whose first is the heading. Latin letters only. */
export function makePdf(pages: readonly (readonly string[])[]): Uint8Array<ArrayBuffer> {
  const first = 5;
  const pageOf = (index: number) => first + 2 * index;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Count ${pages.length} /Kids [${pages.map((_, index) => `${pageOf(index)} 0 R`).join(' ')}] >>`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica-Bold /Encoding /WinAnsiEncoding >>',
    ...pages.flatMap((lines, index) => {
      const content = draw(lines, index + 1, pages.length);
      return [
        `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents ${pageOf(index) + 1} 0 R /Resources << /Font << /Plain 3 0 R /Bold 4 0 R >> >> >>`,
        `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
      ];
    }),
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
