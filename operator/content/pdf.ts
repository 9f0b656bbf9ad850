/** One A4 page with a title and a line of text. */
export function pdf(title: string, text: string) {
  const page = `BT /F 22 Tf 60 760 Td (${plain(title)}) Tj /F 10 Tf 0 -32 Td (${plain(text)}) Tj ET`;
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    '<</Type/Pages/Kids[3 0 R]/Count 1>>',
    '<</Type/Page/Parent 2 0 R/MediaBox[0 0 595 842]/Contents 4 0 R/Resources<</Font<</F 5 0 R>>>>>>',
    `<</Length ${page.length}>>\nstream\n${page}\nendstream`,
    '<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>',
  ];
  let file = '%PDF-1.4\n';
  let table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n`;
  objects.forEach((object, index) => {
    // The offset is read before the object is appended, so it marks the object's first byte.
    // `length` counts characters, which equals bytes here because `plain` leaves nothing beyond
    // ASCII.
    table += `${String(file.length).padStart(10, '0')} 00000 n \n`;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
  });
  const trailer = `trailer\n<</Size ${objects.length + 1}/Root 1 0 R>>`;
  return `${file}${table}${trailer}\nstartxref\n${file.length}\n%%EOF\n`;
}

/** The built-in font has no Polish letters. */
function plain(text: string) {
  // `ł` has no decomposition, so it is replaced first; `ś` splits into `s` and a mark, which the
  // filter drops. Parentheses and backslashes go too, as they would break the PDF string.
  return text
    .replaceAll('ł', 'l')
    .normalize('NFD')
    .replace(/[^\w .,-]/g, '');
}
