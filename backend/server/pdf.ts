/**
 * Writes a one-page PDF by hand: the lines become a text stream, the stream one of five numbered
 * objects, and a table at the end says at which byte each object starts.
 */
const LINE = 18;
const TOP = 780;

/** A page of plain lines, the first as its title */
export function pdfOf([title, ...lines]: string[]): Buffer {
  // Line n after the title stands at 780 − 18n: the 43rd is at 6, and the next would fall below
  // the page.
  const text = [`/F1 18 Tf 56 ${TOP} Td (${escape(title)}) Tj`, `/F1 11 Tf ${LINE} TL`]
    .concat(lines.map(line => `T* (${escape(line)}) Tj`))
    .join('\n');
  const stream = `BT\n${text}\nET`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${stream.length} >>\nstream\n${stream}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
  ];
  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    // A length in characters is a byte position only because the file is written as latin1, one
    // byte each, and escape keeps the texts within that range. The first object starts at 9.
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return place;
  });
  const table = places.map(place => `${String(place).padStart(10, '0')} 00000 n \n`).join('');
  const count = objects.length + 1;
  const trailer = `trailer\n<< /Size ${count} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  return Buffer.from(`${file}xref\n0 ${count}\n0000000000 65535 f \n${table}${trailer}`, 'latin1');
}

/** Names may have letters that the font lacks */
function escape(text: string): string {
  return text.replace(/[^\u0020-\u00ff]/g, '?').replace(/[\\()]/g, sign => `\\${sign}`);
}
