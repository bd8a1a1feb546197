/** A long list written as running text: its entries are parted by commas. */
export function names(text: TemplateStringsArray): readonly string[] {
  return text
    .join('')
    .trim()
    .split(/\s*,\s*/);
}
