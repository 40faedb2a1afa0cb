/** Writes a document of one page, in letters without accents. */
export function pdf(title: string, lines: string[] = []) {
  // Brackets and backslashes have a meaning inside a PDF string, so "a(b" is written as "(a\(b)
  // Tj".
  const write = (text: string) => `(${text.replace(/[()\\]/g, '\\$&')}) Tj`;
  const body = lines.map((line) => `0 -22 Td ${write(line)}`).join('\n');
  // Td moves from the start of the previous line: the title stands at 770, the font change drops
  // to 756, and the first line lands on 734.
  const text = `BT\n/F1 20 Tf 56 770 Td ${write(title)}\n/F1 12 Tf 0 -14 Td\n${body}\nET`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${text.length} >>\nstream\n${text}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ];
  let file = '%PDF-1.4\n';
  const places = objects.map((object, at) => {
    // The offset is read before the object is appended, so it points at the object's first byte.
    const place = String(file.length).padStart(10, '0');
    file += `${at + 1} 0 obj\n${object}\nendobj\n`;
    return `${place} 00000 n \n`;
  });
  const size = objects.length + 1;
  const table = `xref\n0 ${size}\n0000000000 65535 f \n${places.join('')}`;
  const end = `trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  // In latin1 each character is one byte, which lets the string lengths above serve as byte
  // offsets.
  return Buffer.from(file + table + end, 'latin1');
}
