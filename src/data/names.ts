/** A long list written as running text: its entries are parted by commas. */
export function names(text: TemplateStringsArray): readonly string[] {
  return text
    .join('')
    .trim()
    .split(/\s*,\s*/);
}

/** The same for sentences: each stands on a line of its own. */
export function lines(text: TemplateStringsArray): readonly string[] {
  return text
    .join('')
    .trim()
    .split(/\s*\n\s*/);
}

/** Sentences of which one is always said. */
export const said = (...text: Parameters<typeof lines>): readonly [string, ...string[]] =>
  lines(...text) as unknown as readonly [string, ...string[]];
